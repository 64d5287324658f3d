namespace Tessary.Client.Core.Frame.Tracking.Funnel;

public sealed class TrackStartupStepCommand : Command<StartupTrackingStep?>;

public sealed class TrackIdfaOsOptinCommand : Command<IdfaOSOptinAction>;

public sealed class TrackIdfaPermissionChangeCommand : Command<IdfaPermissionChange>;

/// <summary>The id of a test that runs before the login, and the group that the client put itself in.</summary>
public sealed class TrackAbSplitCommand : Command<string, string>;
