/*
 * Gives access to the side panels as a list of mediators.
 */
namespace Tessary.Client.Game.Hud.SidePanels;

public interface ISidePanelViewGetter
{
    /// <summary>A new list.</summary>
    List<ISidePanelMediator> GetSidePanelMediators();
}
