namespace Tessary.Client.Game.Resources.Relics;

/// <summary>Shows how the player's relics boost each category of goods.</summary>
public sealed class RelicsOverviewDisplay : Component
{
    [Wired] private readonly ProductionBoostPanelView[] productionBoostPanelViews = [];
    [Inject] private readonly IRelicBoostsProvider relicBoosts = null!;

    public void InitOverview(bool shouldDisplayTooltip)
    {
        var boosts = relicBoosts.GetBoosts();
        _ = productionBoostPanelViews.Aggregate(
            true, (previousDidBoost, panel) => panel.SetBoosts(boosts, previousDidBoost, shouldDisplayTooltip));
    }
}
