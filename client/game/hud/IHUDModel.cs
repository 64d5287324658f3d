using Tessary.Client.Game.Hud.SidePanels;

namespace Tessary.Client.Game.Hud;

public interface IHUDModel
{
    /// <summary>None while the own city shows no spire.</summary>
    Node? SpireOnCityMap { get; }

    ISidePanelMediator? GetSidePanel(HUDConstants.SidePanelPosition position);
}
