namespace Tessary.Client.Core.Frame.Tracking.Funnel;

public sealed class TrackStartupStepCommand : Command<StartupTrackingStep?>;

public sealed class TrackIdfaOsOptinCommand : Command<IdfaOSOptinAction>;

public sealed class TrackIdfaPermissionChangeCommand : Command<IdfaPermissionChange>;

/// <summary>Reports that this installation has joined an A/B test. The arguments are the test's id and the group.</summary>
public sealed class TrackAbSplitCommand : Command<string, string>;
