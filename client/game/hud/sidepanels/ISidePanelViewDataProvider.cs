namespace Tessary.Client.Game.Hud.SidePanels;

public interface ISidePanelViewDataProvider
{
    bool IsAnyPanelExpanded();
}
