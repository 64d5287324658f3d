/*
 * Initialises the relics display, without tooltips, each time the panel is about to expand, after
 * the base class has updated its expanded state.
 */
using Tessary.Client.Game.Resources.Relics;

namespace Tessary.Client.Game.Hud.SidePanels;

public sealed class RelicsOverviewContentMediator : AbstractSidePanelContent
{
    [Wired] private readonly RelicsOverviewDisplay relicsOverviewDisplay = null!;

    public override void OnWillExpand(SidePanelContentId contentId)
    {
        base.OnWillExpand(contentId);
        relicsOverviewDisplay.InitOverview(shouldDisplayTooltip: false);
    }
}
