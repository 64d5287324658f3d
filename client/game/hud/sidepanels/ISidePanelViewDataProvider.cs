namespace Tessary.Client.Game.Hud.SidePanels;

public interface ISidePanelViewDataProvider
{
    bool IsAnyPanelExpanded();

    /// <summary>In the order in which the panels were registered.</summary>
    ISidePanelMediator? GetFirstExpandedPanel();
}
