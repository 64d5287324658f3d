/*
 * Ties the registered side panels to the code that asks which one is open, and binds the commands,
 * the signal and the models they need. Registration and closing both go through
 * SidePanelViewController.
 */
namespace Tessary.Client.Game.Hud.SidePanels;

public interface ISidePanelViewDataProvider
{
    bool IsAnyPanelExpanded();

    /// <summary>If several panels are open, returns the panel that was registered first.</summary>
    ISidePanelMediator? GetFirstExpandedPanel();
}

public sealed class SidePanelViewDataProvider(ISidePanelViewGetter panels) : ISidePanelViewDataProvider
{
    public bool IsAnyPanelExpanded() => GetFirstExpandedPanel() is not null;

    /// <summary>
    /// Find follows the order of registration and gives null if no panel reports itself as
    /// expanded.
    /// </summary>
    public ISidePanelMediator? GetFirstExpandedPanel() => panels.GetSidePanelMediators().Find(panel => panel.IsViewExpanded);
}

public sealed class SidePanelViewConfiguration : QuorConfigurationMapping
{
    protected override void BindSignals() => Signal<BackButtonPressedWithWithOpenSidePanelsSignal>();

    protected override void BindCommands()
    {
        Command<RegisterSidePanelMediatorCommand>().To((SidePanelViewController c) => c.AddSidePanelMediator);
        Command<CloseSidePanelCommand>().To((SidePanelViewController c) => c.CloseSidePanelCommand);
    }

    protected override void BindModels()
    {
        // Both interfaces map to one model type, so that the panels added through the setter are
        // those the data provider reads through the getter.
        Model<SidePanelViewModel>().As<ISidePanelViewGetter>().As<ISidePanelViewSetter>();
        Model<SidePanelViewDataProvider>().As<ISidePanelViewDataProvider>();
    }
}
