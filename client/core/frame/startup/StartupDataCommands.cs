namespace Tessary.Client.Core.Frame.Startup;

public sealed class GetStartupDataCommand : Command;

/// <summary>Fills the models from the start-up data that has arrived. A failure reaches the caller.</summary>
public sealed class ProcessStartupDataCommand : Command;
