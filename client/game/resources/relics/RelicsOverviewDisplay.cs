/*
 * Redraws the panels with newly computed boosts on InitOverview and whenever one of the two
 * signals fires. The tooltip setting is kept in a field, because the signal handlers reuse it.
 */
using Tessary.Client.Game.Buildings.Production;

namespace Tessary.Client.Game.Resources.Relics;

/// <summary>Shows how the player's relics boost each category of goods, and keeps it up to date.</summary>
public sealed class RelicsOverviewDisplay : SceneObjectWithSignalSubscriber
{
    [Wired] private readonly ProductionBoostPanelView[] productionBoostPanelViews = [];
    [Inject] private readonly IRelicBoostsProvider relicBoosts = null!;

    private bool hasTooltips;

    public void InitOverview(bool shouldDisplayTooltip)
    {
        hasTooltips = shouldDisplayTooltip;
        ShowBoosts();
    }

    [Inject]
    private void Listen(RelicsModelUpdatedSignal relicsUpdated, BoostsUpdatedSignal boostsUpdated)
    {
        Subscribe(relicsUpdated, ShowBoosts);
        Subscribe(boostsUpdated, ShowBoosts);
    }

    private void ShowBoosts()
    {
        var boosts = relicBoosts.GetBoosts();
        // The order of the panels matters: each one receives whether the last boost before it was
        // active, so a locked boost right after an active one appears as upcoming, even across
        // panels. Starting with true lets the very first boost be upcoming.
        _ = productionBoostPanelViews.Aggregate(
            true, (previousDidBoost, panel) => panel.SetBoosts(boosts, previousDidBoost, hasTooltips));
    }
}
