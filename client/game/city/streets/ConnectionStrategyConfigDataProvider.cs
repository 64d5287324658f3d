namespace Tessary.Client.Game.City.Streets;

public static class ConnectionStrategyIds
{
    public const string STANDALONE = "standalone";
    public const string TOWNHALL = "townhall";
    public const string SET_BUILDINGS = "set_buildings";
    public const string DWARFS = "dwarfs";
    public const string FAIRIES = "fairies";
    public const string ORCS = "orcs";
    public const string GR4 = "gr4";
    public const string GR5_PORTAL = "gr5_portal";
    public const string GR5_SPECIALSTREET = "gr5_special";
}

public interface IConnectionStrategyConfigDataProvider
{
    ConnectionStrategy? GetConnectionStrategyById(string? id);

    /// <summary>Returns the id of the strategy for this kind of street, or an empty string if there is none.</summary>
    string GetStrategyIdByStreetConfigId(string? streetConfigId);

    /// <summary>Whether streets of these two kinds connect to each other.</summary>
    bool IsConnectionStrategySame(string? firstConfigId, string? secondConfigId);

    /// <summary>
    /// Whether the strategy is meant for the buildings of a guest race, which is a visiting people such as the dwarfs.
    /// </summary>
    bool IsGuestRace(string? connectionStrategyId);

    bool IsAdjacent(string? connectionStrategyId);

    bool IsMultiAdjacent(string? connectionStrategyId);

    bool IsSet(string? connectionStrategyId);

    bool IsSetBuildingAdjacent(string? connectionStrategyId);
}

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
