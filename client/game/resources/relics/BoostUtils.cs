using Tessary.Client.Game.Buildings.Production;

namespace Tessary.Client.Game.Resources.Relics;

public static class BoostUtils
{
    /// <summary>How many relics the highest level takes; what is above it is left over.</summary>
    public static int GetMaxBoostAmount(IProductionBoostConfigProvider levels) =>
        levels.GetProductionBoosts() is [.., var highest] ? highest.RelicsNeededForCurrentLevel : 0;

    public static BoostState DetermineBoostState(RelicBoost relicBoost, bool isUpcomingRelicBoost) =>
        isUpcomingRelicBoost ? BoostState.UPCOMING
        : !relicBoost.Relic.IsBoostingProduction ? BoostState.LOCKED
        : relicBoost.RelicsCollected < relicBoost.RelicsNeeded ? BoostState.BOOSTED
        : BoostState.MAXOUT;
}
