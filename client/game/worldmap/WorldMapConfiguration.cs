/*
 * Wires up the world map: its signals, the controller method that runs for each command, the
 * models with the interfaces they are seen through, and the controllers. A typical path starts
 * with a command, such as WorldMapStartupCommand, whose controller sends a request. The answer
 * changes a model, and a signal tells the rest of the game. A new command or signal of the map
 * needs its entry here as well as its class.
 */
using Tessary.Client.Engine.Cameras;
using Tessary.Client.Game.WorldMap.Encounters;
using Tessary.Client.Game.WorldMap.Map;
using Tessary.Client.Game.WorldMap.Provinces;
using Tessary.Client.Game.WorldMap.Scouting;

namespace Tessary.Client.Game.WorldMap;

public sealed class WorldMapConfiguration : QuorConfigurationMapping
{
    /// <summary>
    /// FiredBy names the class that fires a signal. Entries without it can have their source
    /// elsewhere: WorldMapGameState fires WorldMapInitializedSignal, for example.
    /// </summary>
    protected override void BindSignals()
    {
        Signal<WorldMapInitializedSignal>();
        Signal<WorldMapDataLoadedSignal>().FiredBy<WorldMapStartupController>();
        // WorldMapGameState waits for this signal before it ends loading, so the map must fire it
        // after each initialization.
        Signal<WorldMapFinishedInitializationSignal>();
        Signal<WorldMapScoutingModelUpdateSignal>().FiredBy<WorldMapScoutingModel>();
        Signal<WorldMapCurrentScoutUpdateSignal>().FiredBy<WorldMapScoutingModel>();
        Signal<WorldCameraMoveSignal>().FiredBy<WorldMapViewController>();
        Signal<ProvinceClickedSignal>().FiredBy<WorldMapViewController>();
        Signal<ProvinceInfoReceivedSignal>().FiredBy<ProvinceVisitController>();
        Signal<WorldMapModelUpdateAreasSignal>();
        Signal<WorldMapModelUpdateProvinceSignal>();
        Signal<WorldMapAreasNotFetchedSignal>().FiredBy<WorldMapController>();
        Signal<TournamentOverviewCellClickedSignal>();
        Signal<IncompletedProvincesUpdatedSignal>();
        Signal<FocusOnProvinceSignal>();
        Signal<VisitProvinceSignal>().FiredBy<ProvinceVisitController>();
        Signal<ProvinceScreenReadySignal>().FiredBy<ProvinceVisitViewController>();
        Signal<LeaveProvinceSignal>().FiredBy<ProvinceVisitController>();
    }

    /// <summary>
    /// The handler's parameters must match the command's type arguments: WorldMapFetchAreasCommand
    /// carries a List&lt;string&gt;, which FetchVisibleAreas takes.
    /// </summary>
    protected override void BindCommands()
    {
        Command<WorldMapStartScoutingCommand>().To((WorldMapScoutingController c) => c.StartScouting);
        Command<WorldMapFinishScoutingCommand>().To((WorldMapScoutingController c) => c.FinishScouting);
        Command<WorldMapInstantFinishScoutingCommand>().To((WorldMapScoutingController c) => c.InstantFinishScouting);
        Command<WorldMapVisitProvinceCommand>().To((ProvinceVisitController c) => c.VisitProvince);
        Command<RequestProvinceInfoCommand>().To((ProvinceVisitController c) => c.RequestProvinceInfo);
        Command<WorldMapLeaveProvinceCommand>().To((ProvinceVisitController c) => c.LeaveProvince);
        Command<UnlockEncounterCommand>().To((ProvinceVisitController c) => c.UnlockEncounter);
        Command<ProvinceNegotiateCommand>().To((ProvinceVisitController c) => c.NegotiateEncounter);
        // Goes to the view controller, unlike the neighbouring province commands, because it only
        // shows something.
        Command<ShowEncounterRewardsCommand>().To((ProvinceVisitViewController c) => c.ShowEncounterRewards);
        Command<CollectGoldMineCommand>().To((GoldMinesController c) => c.Collect);
        Command<WorldMapFetchAreasCommand>().To((WorldMapController c) => c.FetchVisibleAreas);
        Command<WorldMapFetchIncompleteProvincesCommand>().To((WorldMapController c) => c.FetchIncompletedProvinces);
        // Only sends the request. The end of the startup is reported by WorldMapDataLoadedSignal,
        // not by the command's return.
        Command<WorldMapStartupCommand>().To((WorldMapStartupController c) => c.RequestStartupData);
        Command<UpdateProvinceCommand>().To((WorldMapController c) => c.UpdateProvince);
    }

    protected override void BindModels()
    {
        Model<ProvincesTilesSpriteProvider>().As<IProvincesTilesSpriteProvider>();
        Model<WorldMapModelManipulator>().As<IWorldMapModelManipulator>();
        // Binds one model to both interfaces, so that a Clear through the setter empties the same
        // data that the getter reads.
        Model<WorldMapModel>().As<IWorldMapModelGetter>().As<IWorldMapModelSetter>();
        // The setters are meant for two controllers: the startup controller stores the scouting
        // data of the first answer, and the scouting controller handles the commands that start
        // and finish a trip.
        Model<WorldMapScoutingModel>()
            .As<IWorldMapScoutingModelGetters>()
            .As<IWorldMapScoutingModelSetters>(typeof(WorldMapStartupController), typeof(WorldMapScoutingController));
        Model<WorldMapAreaFactory>().AsSelf();
        Model<WorldMapDataProvider>().As<IWorldMapDataProvider>();
        Model<ProvinceViewFactory>().AsSelf();
        // The difficulty data has a single writer, the static data controller, which also fills
        // the model. Other classes use the getter.
        Model<ProvinceDifficultyModel>()
            .As<IProvinceDifficultyModelGetter>()
            .As<IProvinceDifficultyModelSetter>(onlyFor: typeof(ProvinceDifficultyStaticDataController))
            .FilledBy<ProvinceDifficultyStaticDataController>();
    }

    protected override void BindControllers()
    {
        Controller<WorldMapController>();
        // Is the only controller here that is also bound to an interface.
        Controller<WorldMapCameraController>().As<IWorldMapCameraController>();
        Controller<WorldMapStartupController>();
        Controller<WorldMapScoutingController>();
        Controller<ProvinceVisitViewController>();
        Controller<ProvinceVisitController>();
        Controller<ScoutingStateUpdater>();
    }
}
