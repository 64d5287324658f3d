namespace Tessary.Client.Core.Frame.Features;

/// <summary>The player logs out of the game world. All models and controllers clear the data of the session.</summary>
public sealed class LogoutSignal : Signal<LogoutSignal>;
