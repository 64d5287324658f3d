namespace Tessary.Client.Game.Resources.Relics;

public interface IRelicBoostsProvider
{
    /// <summary>One for each relic that boosts a good, by quality.</summary>
    List<RelicBoost> GetBoosts();

    bool IsRelicBoostedManufactory(ICityEntityConfig config);

    /// <summary><see cref="GetBoostedGoodForGood"/> of what a manufactory makes; none for other buildings.</summary>
    ResourceType? GetBoostedGoodTypeForProductionGood(ICityEntityConfig config);

    /// <summary>The player's boosted good of the same category and quality.</summary>
    ResourceType? GetBoostedGoodForGood(ResourceType type);

    bool IsBoostedCommonGood(ResourceType resourceType);
}
