/*
 * Accepts side panel mediators one at a time; the parameter allows null.
 */
namespace Tessary.Client.Game.Hud.SidePanels;

public interface ISidePanelViewSetter
{
    void AddSidePanelMediator(ISidePanelMediator? mediator);
}
