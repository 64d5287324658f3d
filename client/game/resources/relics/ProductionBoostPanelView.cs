using static Tessary.Client.Game.Resources.ResourceType;

namespace Tessary.Client.Game.Resources.Relics;

/// <summary>The boosts of one category of goods, of which each quality has one.</summary>
public sealed class ProductionBoostPanelView : Component
{
    [Wired] private readonly ProductionBoostView[] productionBoostViews = [];

    /// <summary><see cref="ResourceCategory.NONE"/> for a panel that only keeps places free.</summary>
    [Wired] private readonly ResourceCategory boostType;

    /// <param name="relicBoosts">Those of all categories, by quality.</param>
    /// <param name="previousRelicDidBoostProduction">Whether a boost that is still locked is the next to come.</param>
    /// <param name="shouldDisplayTooltip">Whether each view explains itself.</param>
    /// <returns>The value of <paramref name="previousRelicDidBoostProduction"/> for the next panel.</returns>
    public bool SetBoosts(IReadOnlyList<RelicBoost> relicBoosts, bool previousRelicDidBoostProduction, bool shouldDisplayTooltip)
    {
        foreach (var (index, view) in productionBoostViews.Index())
        {
            var relic = RelicOfQuality(index + 1);
            view.UpdateUnknownProductionBoost(relic, shouldDisplayTooltip);
            view.DisplayRelicsInfo(true, relic, null);
        }

        if (boostType == ResourceCategory.NONE)
            return previousRelicDidBoostProduction;
        var boosts = relicBoosts.Where(boost => boost.Relic.ResourceCategory == boostType);
        foreach (var (view, boost) in productionBoostViews.Zip(boosts))
        {
            var isBoosting = boost.Relic.IsBoostingProduction;
            view.UpdateProductionBoosts(boost, previousRelicDidBoostProduction && !isBoosting, shouldDisplayTooltip);
            view.DisplayRelicsInfo(true, boost.Relic.RelicResourceType, boost);
            previousRelicDidBoostProduction = isBoosting;
        }

        return previousRelicDidBoostProduction;
    }

    private static ResourceType RelicOfQuality(int quality) => quality switch
    {
        1 => DynamicTypes.BOOSTED_RELIC_LVL_1_PLUS_2,
        2 => DynamicTypes.BOOSTED_RELIC_LVL_2_PLUS_2,
        3 => DynamicTypes.BOOSTED_RELIC_LVL_3_PLUS_2,
        _ => UNKNOWN,
    };
}
