/*
 * Combines the player's relics with the boost levels and the city's boosts. GetBoosts passes the
 * relics that boost a good to CreateBoost, which computes the percentage and the progress to the
 * next level. The other relic queries search the same list by relic type or by category and
 * quality. Nothing is cached here, so callers must ask again after the relics or boosts change.
 */
using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Buildings.Production;
using Tessary.Client.Game.Research.Features;

namespace Tessary.Client.Game.Resources.Relics;

public interface IRelicBoostsProvider
{
    /// <summary>
    /// Returns one boost for each relic that boosts a good, sorted by the relic's quality. Includes locked boosts.
    /// </summary>
    List<RelicBoost> GetBoosts();

    bool IsRelicBoostedManufactory(ICityEntityConfig config);

    /// <summary>Calls <see cref="GetBoostedGoodForGood"/> with a manufactory's good. Returns null for other buildings.</summary>
    ResourceType? GetBoostedGoodTypeForProductionGood(ICityEntityConfig config);

    /// <summary>Returns the boosted good that has the same category and quality as the given good.</summary>
    ResourceType? GetBoostedGoodForGood(ResourceType type);

    bool IsBoostedCommonGood(ResourceType resourceType);
}

public sealed class RelicBoostsProvider(
    IRelicsModelDataProvider relics,
    IProductionBoostConfigProvider levels,
    IBoostDataProvider boosts,
    IResourceConfigurationModel goods,
    IFeatureModelDataProvider features) : IRelicBoostsProvider
{
    private const int NoBuilding = -1;

    /// <summary>
    /// Relics with the same id become one boost, made from the last of them.
    /// ProductionBoostPanelView depends on the order, because it pairs boosts with its views by
    /// position.
    /// </summary>
    public List<RelicBoost> GetBoosts() =>
    [
        .. relics.GetBoostProductionRelics()
            .GroupBy(relic => relic.Id, (_, same) => CreateBoost(same.Last())).OrderBy(boost => boost.Order),
    ];

    public bool IsRelicBoostedManufactory(ICityEntityConfig config) => GoodOf(config) is { } good && IsBoostedCommonGood(good);

    public ResourceType? GetBoostedGoodTypeForProductionGood(ICityEntityConfig config) =>
        GoodOf(config) is { } good ? GetBoostedGoodForGood(good) : null;

    /// <summary>
    /// Gives null if the good has no configuration or if no relic matches both its category and its
    /// quality.
    /// </summary>
    public ResourceType? GetBoostedGoodForGood(ResourceType type) => goods.GetResourceConfiguration(type) is { } good
        ? relics.GetBoostProductionRelics()
            .Find(relic => relic.ResourceCategory == good.Category && relic.Quality == good.Quality)?.GoodResourceType
        : null;

    /// <summary>
    /// Compares relic types, not goods: the good is first translated into the type of its relic. A
    /// boost that is still locked counts too, because the list is not filtered by
    /// IsBoostingProduction.
    /// </summary>
    public bool IsBoostedCommonGood(ResourceType resourceType)
    {
        var kind = ResourceType.GetRelicResourceTypeFor(resourceType);
        return relics.GetBoostProductionRelics()
            .Exists(relic => relic.ResourceCategory == ResourceCategory.COMMON && relic.RelicResourceType == kind);
    }

    /// <summary>
    /// True if at least one flag listed for the quality is disabled. A quality with no entry or
    /// with an empty list is not locked.
    /// </summary>
    public bool IsRelicBoostLockedByFeatureFlag(int quality, IReadOnlyDictionary<int, List<FeatureFlag>> lockingConditions) =>
        lockingConditions.TryGetValue(quality, out var flags) && !flags.TrueForAll(features.IsFeatureFlagEnabled);

    /// <summary>
    /// Only the first product counts. Another building type, an empty product list or a product
    /// without a revenue resource gives null.
    /// </summary>
    private static ResourceType? GoodOf(ICityEntityConfig config) =>
        config.Type == CityEntityType.MANUFACTURE && config.Production.Products is [var first, ..]
            ? first.RevenueResource?.Type
            : null;

    private RelicBoost CreateBoost(Relic relic)
    {
        // Each category reports its boost for a base amount of 100, so the sum is a percentage:
        // 120, 30 and 20 give 170.
        var percentage = BoostCategory.ALL_CATEGORIES.Sum(
            category => boosts.GetBoostedProductionAmountForCategory(relic.GoodResourceType!, 100, category, NoBuilding));
        var boost = new RelicBoost(percentage, relic);
        // Without configured levels both counts stay at 0.
        if (levels.GetProductionBoosts() is [.., var highest] all)
        {
            // Takes the level whose range contains the amount, with the upper bound excluded, or
            // the highest level if none does. If a level requires 12 relics and the next one 20,
            // then 15 relics give 3 collected of 8 needed, and 20 relics already belong to the
            // next level.
            var level = all.FirstOrDefault(
                step => step.RelicsNeededForCurrentLevel <= relic.Amount && relic.Amount < step.RelicsNeededForNextLevel,
                highest);
            boost.RelicsCollected = relic.Amount - level.RelicsNeededForCurrentLevel;
            boost.RelicsNeeded = level.RelicsNeededForNextLevel - level.RelicsNeededForCurrentLevel;
        }

        return boost;
    }
}
