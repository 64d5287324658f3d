namespace Tessary.Client.Game.City.Streets;

public interface IConnectionStrategyConfigModel
{
    ConnectionStrategy? GetConnectionStrategy(string? id);

    ConnectionStrategy? GetStreetConnectionStrategy(string? streetConfigId);
}

public interface IConnectionStrategyConfigModelSetters
{
    /// <summary>Of two strategies with one id, or with one street, the later holds.</summary>
    void SetConnectionStrategies(ConnectionStrategy[] connectionStrategyConfigs);
}

public sealed class ConnectionStrategyConfigModel
    : InvalidatableModel, IConnectionStrategyConfigModel, IConnectionStrategyConfigModelSetters
{
    private readonly Dictionary<string, ConnectionStrategy> map = [], mapStreets = [];

    public ConnectionStrategy? GetConnectionStrategy(string? id) => map.GetValueOrDefault(id ?? "");

    public ConnectionStrategy? GetStreetConnectionStrategy(string? streetConfigId) =>
        mapStreets.GetValueOrDefault(streetConfigId ?? "");

    public void SetConnectionStrategies(ConnectionStrategy[] connectionStrategyConfigs)
    {
        foreach (var strategy in connectionStrategyConfigs)
        {
            map[strategy.Id] = strategy;
            foreach (var street in strategy.Connectors ?? [])
                mapStreets[street] = strategy;
        }
    }

    public override void Invalidate()
    {
        map.Clear();
        mapStreets.Clear();
    }
}
