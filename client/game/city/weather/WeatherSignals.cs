namespace Tessary.Client.Game.City.Weather;

/// <summary>The weather was set, changed or not.</summary>
public sealed class WeatherInGameChangedSignal : Signal<WeatherInGameChangedSignal>;
