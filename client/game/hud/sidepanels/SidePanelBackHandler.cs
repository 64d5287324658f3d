/*
 * Lets the back action close a side panel: GoBack returns true after executing the close command,
 * and false if no panel is expanded.
 */
using Tessary.Client.Engine.Input;

namespace Tessary.Client.Game.Hud.SidePanels;

public sealed class SidePanelBackHandler(ISidePanelViewDataProvider sidePanels, CloseSidePanelCommand closeSidePanel)
    : IBackHandler
{
    public bool GoBack()
    {
        if (!sidePanels.IsAnyPanelExpanded())
            return false;
        closeSidePanel.Execute();
        return true;
    }
}
