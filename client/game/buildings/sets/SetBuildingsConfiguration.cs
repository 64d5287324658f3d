namespace Tessary.Client.Game.Buildings.Sets;

[Place(51)]
public sealed class SetBuildingsConfiguration : QuorConfigurationMapping
{
    protected override void BindModels()
    {
        Model<SetBuildingsModel>().As<ISetBuildingsDataProvider>().As<ISetBuildingsModelSetter>()
            .FilledBy<SetBuildingsConfigStaticDataController>();
        Model<SetOverviewsModel>().As<ISetOverviewsModelGetter>().As<ISetOverviewsModelSetter>()
            .FilledBy<SetOverviewsStaticDataController>();
        Model<SetOverviewsDataProvider>().As<ISetOverviewsDataProvider>();
    }
}
