namespace Tessary.Client.Game.City.Weather;

/// <summary>The weather has begun or ended. Also fired if it was already in that state.</summary>
public sealed class WeatherInGameChangedSignal : Signal<WeatherInGameChangedSignal>;
