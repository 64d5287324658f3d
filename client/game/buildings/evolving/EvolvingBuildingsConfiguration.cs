namespace Tessary.Client.Game.Buildings.Evolving;

[Place(125)]
public sealed class EvolvingBuildingsConfiguration : QuorConfigurationMapping
{
    protected override void BindCommands()
    {
        Command<EvolveBuildingCommand>().To((EvolvingBuildingsController c) => c.EvolveBuilding);
        Command<OpenEvolvingBuildingStageOverviewForConfig>()
            .To((EvolvingBuildingsController c) => c.OpenEvolvingBuildingStageOverview);
    }

    protected override void BindModels()
    {
        Model<EvolvingBuildingsModel>().As<IEvolvingBuildingsGetter>().As<IEvolvingBuildingsSetter>()
            .FilledBy<EvolvingBuildingsStaticDataController>();
        Model<EvolvingBuildingsDataProvider>().As<IEvolvingBuildingsDataProvider>();
    }
}
