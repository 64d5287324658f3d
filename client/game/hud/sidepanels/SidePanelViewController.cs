/*
 * Adds panels to the model and, on a close request, fires the signal for the first expanded panel
 * only; with none open, nothing happens.
 */
namespace Tessary.Client.Game.Hud.SidePanels;

public sealed class SidePanelViewController(
    ISidePanelViewSetter panels, ISidePanelViewDataProvider expanded, BackButtonPressedWithWithOpenSidePanelsSignal.Trigger close)
{
    public void AddSidePanelMediator(ISidePanelMediator mediator) => panels.AddSidePanelMediator(mediator);

    public void CloseSidePanelCommand()
    {
        if (expanded.GetFirstExpandedPanel() is { } panel)
            close.Fire(panel);
    }
}
