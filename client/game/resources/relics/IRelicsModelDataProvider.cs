namespace Tessary.Client.Game.Resources.Relics;

/// <summary>A relic is found by its own kind or by that of the good it boosts.</summary>
public interface IRelicsModelDataProvider
{
    bool IsBoostingProduction(ResourceType type);
    ResourceCategory GetBoostType(ResourceType type);
    ResourceType? GetGoodType(ResourceType type);

    /// <summary>A new list of the relics that boost a good.</summary>
    List<Relic> GetBoostProductionRelics();
}
