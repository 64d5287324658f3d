namespace Tessary.Client.Core.Frame.Startup;

/// <summary>The client's models have been filled with the player's start-up data from the server. Fired once per login.</summary>
public sealed class CityStartupProcessedSignal : Signal<CityStartupProcessedSignal>;
