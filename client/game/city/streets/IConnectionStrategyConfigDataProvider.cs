namespace Tessary.Client.Game.City.Streets;

public interface IConnectionStrategyConfigDataProvider
{
    ConnectionStrategy? GetConnectionStrategyById(string? id);

    /// <summary>Empty for a street that no strategy lists.</summary>
    string GetStrategyIdByStreetConfigId(string? streetConfigId);

    /// <summary>Whether two kinds of street join each other.</summary>
    bool IsConnectionStrategySame(string? firstConfigId, string? secondConfigId);

    /// <summary>Any id but the three ordinary ones, even an unknown one.</summary>
    bool IsGuestRace(string? connectionStrategyId);

    bool IsAdjacent(string? connectionStrategyId);

    bool IsMultiAdjacent(string? connectionStrategyId);

    bool IsSet(string? connectionStrategyId);

    bool IsSetBuildingAdjacent(string? connectionStrategyId);
}
