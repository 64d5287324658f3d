namespace Tessary.Client.Game.City.Streets;

public sealed record StreetGridData(GridPosition Position, ICityEntity Entity, string ConnectionStrategyID) : IStreetGridData;
