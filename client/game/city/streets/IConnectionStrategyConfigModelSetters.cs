namespace Tessary.Client.Game.City.Streets;

public interface IConnectionStrategyConfigModelSetters
{
    /// <summary>Of two strategies with one id, or with one street, the later holds.</summary>
    void SetConnectionStrategies(ConnectionStrategy[] connectionStrategyConfigs);
}
