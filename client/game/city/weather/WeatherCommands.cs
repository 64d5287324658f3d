namespace Tessary.Client.Game.City.Weather;

/// <summary>Switches the city's weather on or off.</summary>
public sealed class InGameWeatherEffectActiveCommand : Command<bool>;
