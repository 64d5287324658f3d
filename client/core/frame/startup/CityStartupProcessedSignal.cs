namespace Tessary.Client.Core.Frame.Startup;

/// <summary>The start-up data has been processed. Fired once per login.</summary>
public sealed class CityStartupProcessedSignal : Signal<CityStartupProcessedSignal>;
