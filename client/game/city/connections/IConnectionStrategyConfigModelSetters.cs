namespace Tessary.Client.Game.City.Connections;

public interface IConnectionStrategyConfigModelSetters
{
    /// <summary>Of two strategies with one id, or with one street, the later holds.</summary>
    void SetConnectionStrategies(ConnectionStrategy[] connectionStrategyConfigs);
}
