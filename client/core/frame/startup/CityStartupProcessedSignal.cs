namespace Tessary.Client.Core.Frame.Startup;

/// <summary>The city's part of the start-up data has been processed; once per login.</summary>
public sealed class CityStartupProcessedSignal : Signal<CityStartupProcessedSignal>;
