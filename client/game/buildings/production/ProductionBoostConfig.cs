/*
 * Keeps the relic amounts of the production boost levels, filled through one interface, read
 * through another and emptied on invalidation.
 */
using Tessary.Api.Records;

namespace Tessary.Client.Game.Buildings.Production;

public interface IProductionBoostConfigProvider
{
    IReadOnlyList<IProductionBoost> GetProductionBoosts();
}

public interface IProductionBoostConfigSetters
{
    void SetProductionBoosts(List<ProductionBoostVO>? boosts);
}

public sealed class ProductionBoostConfig : InvalidatableModel, IProductionBoostConfigSetters, IProductionBoostConfigProvider
{
    private readonly List<IProductionBoost> levels = [];

    public IReadOnlyList<IProductionBoost> GetProductionBoosts() => levels;

    public void SetProductionBoosts(List<ProductionBoostVO>? boosts)
    {
        levels.Clear();
        // A null list makes the condition false, so the config stays empty. The last level has no
        // successor and uses its own amount: 2, 5 and 9 relics give the pairs (2, 5), (5, 9) and
        // (9, 9).
        for (var level = 0; level < boosts?.Count; level++)
            levels.Add(
                new ProductionBoost(boosts[level].relics_needed, boosts[Math.Min(level + 1, boosts.Count - 1)].relics_needed));
    }

    public override void Invalidate() => levels.Clear();

    private sealed record ProductionBoost(int RelicsNeededForCurrentLevel, int RelicsNeededForNextLevel) : IProductionBoost;
}
