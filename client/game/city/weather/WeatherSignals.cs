namespace Tessary.Client.Game.City.Weather;

/// <summary>Weather effects, such as falling snow, were switched on or off in the city.</summary>
public sealed class WeatherInGameChangedSignal : Signal<WeatherInGameChangedSignal>;
