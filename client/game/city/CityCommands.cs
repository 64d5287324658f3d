namespace Tessary.Client.Game.City;

public sealed class CityDeselectEntityCommand : Command;

public sealed class UnloadAllCityAssetsCommand : Command;
