namespace Tessary.Client.Core.Frame.Startup;

public sealed class GetStartupDataCommand : Command;

/// <summary>Fills the models from the received start-up data. Exceptions are passed on to the caller.</summary>
public sealed class ProcessStartupDataCommand : Command;
