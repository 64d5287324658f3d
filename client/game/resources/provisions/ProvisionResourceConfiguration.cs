namespace Tessary.Client.Game.Resources.Provisions;

[Place(46)]
public sealed class ProvisionResourceConfiguration : QuorConfigurationMapping
{
    protected override void BindSignals() => Signal<HUDProvisionResourceSelectedSignal>().FiredBy<ProvisionResourcesModel>();

    protected override void BindCommands() =>
        Command<SelectHUDProvisionResourceCommand>().To((ProvisionResourcesController c) => c.OnSelectHUDResource);

    protected override void BindModels()
    {
        Model<ProvisionResourcesModel>().As<IProvisionResourcesModelGetter>().As<IProvisionResourcesModelSetter>()
            .FilledBy<ProvidedRequirementsStaticDataController>();
        Model<ProvisionResourcesDataProvider>().As<IProvisionResourcesDataProvider>();
    }
}
