namespace Tessary.Client.Game.Fellowships.Adventures;

public sealed class FellowshipAdventureConfiguration : QuorConfigurationMapping
{
    protected override void BindSignals()
    {
        Signal<WaypointsUpdatedSignal>().FiredBy<FellowshipAdventureModel>();
        Signal<FellowshipAdventureOverviewUpdatedSignal>().FiredBy<FellowshipAdventureModel>();
        Signal<FellowshipContributorDataReceivedSignal>().FiredBy<FellowshipAdventureModel>();
    }

    protected override void BindCommands()
    {
        Command<FellowshipAdventureGetOverviewCommand>().To((FellowshipAdventureController c) => c.GetOverview);
        Command<FellowshipAdventureOpenWaypointCommand>().To((FellowshipAdventureController c) => c.OpenWaypoint);
        Command<FellowshipAdventureCollectRewardCommand>().To((FellowshipAdventureController c) => c.CollectReward);
        Command<FellowshipAdventureSelectPathCommand>().To((FellowshipAdventureController c) => c.SelectPathForFellowship);
    }

    protected override void BindModels()
    {
        Model<FellowshipAdventureSpriteResolver>().As<IFellowshipAdventureSpriteResolver>();
        Model<FellowshipAdventureWaypointConfigModel>().As<IFellowshipAdventureWaypointConfigManipulator>()
            .As<IFellowshipAdventureWaypointDataProvider>();
        Model<FellowshipAdventureModel>().AsSelf().As<IFellowshipAdventureSetter>();
        Model<FellowshipAdventureDataProvider>().As<IFellowshipAdventureDataProvider>();
    }

    protected override void BindControllers()
    {
        LazyController<FellowshipAdventureMapCameraController>().As<IFellowshipAdventureMapCameraController>();
        Controller<FellowshipAdventureController>();
    }
}
