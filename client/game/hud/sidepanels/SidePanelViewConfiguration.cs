namespace Tessary.Client.Game.Hud.SidePanels;

[Place(148)]
public sealed class SidePanelViewConfiguration : QuorConfigurationMapping
{
    protected override void BindCommands()
    {
        Command<RegisterSidePanelMediatorCommand>().To((SidePanelViewController c) => c.AddSidePanelMediator);
        Command<CloseSidePanelCommand>().To((SidePanelViewController c) => c.CloseSidePanelCommand);
    }

    protected override void BindModels()
    {
        Model<SidePanelViewModel>().As<ISidePanelViewGetter>().As<ISidePanelViewSetter>();
        Model<SidePanelViewDataProvider>().As<ISidePanelViewDataProvider>();
    }
}
