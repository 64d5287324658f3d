namespace Tessary.Client.Core.Frame.Attribution;

public sealed class InitializeAttributionCommand : Command;

public sealed class RegisterAppForAdNetworkAttributionCommand : Command;
