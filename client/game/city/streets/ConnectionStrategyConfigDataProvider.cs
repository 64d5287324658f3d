namespace Tessary.Client.Game.City.Streets;

public sealed class ConnectionStrategyConfigDataProvider(IConnectionStrategyConfigModel model)
    : IConnectionStrategyConfigDataProvider
{
    public ConnectionStrategy? GetConnectionStrategyById(string? id) => model.GetConnectionStrategy(id);

    public string GetStrategyIdByStreetConfigId(string? streetConfigId) =>
        model.GetStreetConnectionStrategy(streetConfigId)?.Id ?? "";

    public bool IsConnectionStrategySame(string? firstConfigId, string? secondConfigId) =>
        GetStrategyIdByStreetConfigId(firstConfigId) == GetStrategyIdByStreetConfigId(secondConfigId);

    public bool IsGuestRace(string? connectionStrategyId) => connectionStrategyId
        is not (ConnectionStrategyIds.TOWNHALL or ConnectionStrategyIds.STANDALONE or ConnectionStrategyIds.SET_BUILDINGS);

    public bool IsAdjacent(string? connectionStrategyId) => TypeOf(connectionStrategyId) == ConnectionStrategyType.ADJACENT;

    public bool IsMultiAdjacent(string? connectionStrategyId) =>
        TypeOf(connectionStrategyId) == ConnectionStrategyType.MULTI_ADJACENT;

    public bool IsSet(string? connectionStrategyId) => connectionStrategyId == ConnectionStrategyIds.SET_BUILDINGS;

    public bool IsSetBuildingAdjacent(string? connectionStrategyId) =>
        TypeOf(connectionStrategyId) == ConnectionStrategyType.SET_BUILDING_ADJACENT;

    private string? TypeOf(string? id) => model.GetConnectionStrategy(id)?.Type;
}
