using Tessary.Client.Game.Hud.SidePanels;

namespace Tessary.Client.Game.Hud;

public interface IHUDModelSetter
{
    Node? SpireOnCityMap { get; set; }

    /// <summary>The panel sits at the edge that it expands away from, in place of any that was there.</summary>
    void RegisterSidePanel(ISidePanelMediator sidePanelMediator);
}
