using Tessary.Client.Game.Buildings.Production;

namespace Tessary.Client.Game.Resources.Relics;

public static class BoostUtils
{
    /// <summary>The number of relics that the highest boost level requires. More relics do not increase the boost.</summary>
    public static int GetMaxBoostAmount(IProductionBoostConfigProvider levels) =>
        levels.GetProductionBoosts() is [.., var highest] ? highest.RelicsNeededForCurrentLevel : 0;

    public static BoostState DetermineBoostState(RelicBoost relicBoost, bool isUpcomingRelicBoost) =>
        isUpcomingRelicBoost ? BoostState.UPCOMING
        : !relicBoost.Relic.IsBoostingProduction ? BoostState.LOCKED
        : relicBoost.RelicsCollected < relicBoost.RelicsNeeded ? BoostState.BOOSTED
        : BoostState.MAXOUT;
}
