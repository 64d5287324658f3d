namespace Tessary.Client.Game.Hud.SidePanels;

/// <summary>A panel that slides out from under the top bar.</summary>
public class TopPanelMediator : SidePanelMediator
{
    public override int ZOrdering => 4800;
}
