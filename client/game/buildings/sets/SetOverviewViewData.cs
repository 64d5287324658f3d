namespace Tessary.Client.Game.Buildings.Sets;

/// <param name="Position">From the middle of the picture; y grows upwards.</param>
public readonly record struct SetOverviewViewData(string CityEntityBaseName, Vector2 Position, bool IsEvoBuilding);
