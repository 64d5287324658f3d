/*
 * Initialises the relics overview, without tooltips, each time the panel is about to expand; the
 * id is not checked, so this includes expansions for other contents.
 */
using Tessary.Client.Game.City.Windows.Relics;

namespace Tessary.Client.Game.Hud.SidePanels.Overviews;

public sealed class RelicsOverviewContentMediator : AbstractSidePanelContent
{
    [Wired] private readonly RelicsOverviewDisplay relicsOverviewDisplay = null!;

    public override void OnWillExpand(SidePanelContentId contentId)
    {
        base.OnWillExpand(contentId);
        relicsOverviewDisplay.InitOverview(shouldDisplayTooltip: false);
    }
}
