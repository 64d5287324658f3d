namespace Tessary.Client.Game.City.Entities;

/// <summary>What a building produces, and how.</summary>
public interface ICityEntityProduction
{
    /// <summary>Seconds after which an automatic production can be collected at the earliest; 0 for other kinds.</summary>
    int MinAutoCollectTime { get; }

    bool HasPolicy(ProductionPolicy policy);
}
