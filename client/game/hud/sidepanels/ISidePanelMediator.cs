namespace Tessary.Client.Game.Hud.SidePanels;

public interface ISidePanelMediator
{
    bool IsViewExpanded { get; }

    SidePanelExpandDirection ExpandDirection { get; }
}
