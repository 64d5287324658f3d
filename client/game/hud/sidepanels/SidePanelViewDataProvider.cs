/*
 * Searches the registered panels anew on each call, so the answer follows their current state
 * without caching.
 */
namespace Tessary.Client.Game.Hud.SidePanels;

public sealed class SidePanelViewDataProvider(ISidePanelViewGetter panels) : ISidePanelViewDataProvider
{
    public bool IsAnyPanelExpanded() => GetFirstExpandedPanel() is not null;

    public ISidePanelMediator? GetFirstExpandedPanel() => panels.GetSidePanelMediators().Find(panel => panel.IsViewExpanded);
}
