namespace Tessary.Client.Game.City.Weather;

/// <summary>
/// Weather effects, such as falling snow, were switched on or off in the city. The signal is fired even if the effects were
/// already in that state.
/// </summary>
public sealed class WeatherInGameChangedSignal : Signal<WeatherInGameChangedSignal>;
