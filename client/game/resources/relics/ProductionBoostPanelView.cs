using static Tessary.Client.Game.Resources.ResourceType;

namespace Tessary.Client.Game.Resources.Relics;

/// <summary>
/// Shows how much the production of one category of goods is boosted. The panel has one boost for each quality of goods.
/// </summary>
public sealed class ProductionBoostPanelView : Component
{
    [Wired] private readonly ProductionBoostView[] productionBoostViews = [];

    /// <summary>With <see cref="ResourceCategory.NONE"/>, the panel shows placeholders instead of boosts.</summary>
    [Wired] private readonly ResourceCategory boostType;

    /// <summary>Shows the boosts of this panel's category.</summary>
    /// <param name="relicBoosts">The boosts of all categories, sorted by quality.</param>
    /// <param name="previousRelicDidBoostProduction">
    /// Pass what this method returned for the previous panel. For the first panel, pass true.
    /// </param>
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
