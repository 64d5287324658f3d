/*
 * Indexes the connection strategies by their own id and by the id of each street that they list,
 * so that either lookup needs no search. Setting strategies adds to both indexes, and Invalidate
 * empties them together.
 */
namespace Tessary.Client.Game.City.Streets;

public interface IConnectionStrategyConfigModel
{
    ConnectionStrategy? GetConnectionStrategy(string? id);

    ConnectionStrategy? GetStreetConnectionStrategy(string? streetConfigId);
}

public interface IConnectionStrategyConfigModelSetters
{
    /// <summary>If two strategies have the same id or the same street, the later one in the list is used.</summary>
    void SetConnectionStrategies(ConnectionStrategy[] connectionStrategyConfigs);
}

public sealed class ConnectionStrategyConfigModel
    : InvalidatableModel, IConnectionStrategyConfigModel, IConnectionStrategyConfigModelSetters
{
    private readonly Dictionary<string, ConnectionStrategy> map = [], mapStreets = [];

    /// <summary>
    /// A null key would make the dictionary throw, so it is replaced first. An unknown id gives
    /// null.
    /// </summary>
    public ConnectionStrategy? GetConnectionStrategy(string? id) => map.GetValueOrDefault(id ?? "");

    public ConnectionStrategy? GetStreetConnectionStrategy(string? streetConfigId) =>
        mapStreets.GetValueOrDefault(streetConfigId ?? "");

    /// <summary>
    /// Strategies from an earlier call stay unless they are overwritten here.
    /// </summary>
    public void SetConnectionStrategies(ConnectionStrategy[] connectionStrategyConfigs)
    {
        foreach (var strategy in connectionStrategyConfigs)
        {
            map[strategy.Id] = strategy;
            // A strategy with two connectors gets two entries here, and one without connectors can
            // be found only by its id.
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
