namespace Tessary.Client.Core.Frame.Features;

/// <summary>The player leaves the world: every model and controller forgets what belonged to the session.</summary>
public sealed class LogoutSignal : Signal<LogoutSignal>;
