/*
 * Wires up the city for the container: its signals, the commands and the methods that carry them
 * out, and the interfaces under which models and controllers can be requested. BindModels begins
 * with BindTables, which registers the configuration tables along with the controllers that fill
 * them. Changes enter through commands, most of which go to CityMapController, and the models
 * report the results through signals. Several models split reading from writing into two
 * interfaces, and the types listed after As name the classes that an interface is meant for.
 */
using Tessary.Client.Core.Frame.GameStates.Login;
using Tessary.Client.Engine.Cameras;
using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Buildings.Entities;
using Tessary.Client.Game.Buildings.Manipulations;
using Tessary.Client.Game.Buildings.Requirements;
using Tessary.Client.Game.City.BuildMenu;
using Tessary.Client.Game.City.Cameras;
using Tessary.Client.Game.City.DrawOrder;
using Tessary.Client.Game.City.Grid;
using Tessary.Client.Game.City.Map;
using Tessary.Client.Game.City.Modes;
using Tessary.Client.Game.City.Streets;
using Tessary.Client.Game.City.Views;
using Tessary.Client.Game.Research;
using Tessary.Client.Game.Research.Tree;
using Tessary.Client.Game.Resources;
using Tessary.Client.Game.WorldMap.Visiting;

namespace Tessary.Client.Game.City;

/// <summary>Registers the signals, commands, models and controllers of the city.</summary>
public sealed class CityConfiguration : QuorConfigurationMapping
{
    protected override void BindSignals()
    {
        Signal<CityGameStateLoadedFirstTimeSignal>().FiredBy<CityGameState>();
        // Two classes are named as senders, so a listener must not assume that the change came
        // from UnlockedAreasModel; VisitingController raises it too.
        Signal<CityUnlockedAreasChangedSignal>().FiredBy<UnlockedAreasModel>().FiredBy<VisitingController>();
        // No sender is named here, nor for the other signals in this list without FiredBy.
        Signal<CityEntityUpdatedSignal>();
        Signal<CityEntityRemovedSignal>().FiredBy<CityEntitiesModel>();
        Signal<CityEntitiesCleanAndUpdateSignal>().FiredBy<CityEntitiesModel>();
        Signal<CityEntityConstructionOrUpgradingFinishedSignal>().FiredBy<CityEntitiesModel>();
        Signal<CityModeUpdatedSignal>().FiredBy<CityActionStateModel>();
        Signal<CityEntitySelectedSignal>().FiredBy<CityActionStateModel>();
        Signal<CityEntityDeselectedSignal>().FiredBy<CityActionStateModel>();
        Signal<CityNewViewAvailableSignal>().FiredBy<CityMapController>();
        // Bound as a signal despite its name: CityScenes fires it through a trigger and reads its
        // HandlerCount, so it may have no handler at all. That is why it has no target method in
        // BindCommands.
        Signal<CityGameStateLoadAllEntitiesCommand>().FiredBy<CityScenes>();
        Signal<CityEntityViewsAsyncCreateCompletedSignal>();
        Signal<CityTemplateNotAvailableSignal>();
        Signal<RemoveCityEntityViewSignal>();
        Signal<CityEntitySwitchedSignal>();
        Signal<CityChangeModeSignal>();
        Signal<CityChangeModeSignalExpansion>();
        Signal<CityChangeModeSignalVisit>();
        Signal<ChangeToCastSpellModeSignal>();
        Signal<MoveCityCameraSignal>();
        Signal<CityHiddenSignal>();
        Signal<CityShowedSignal>();
        Signal<TechTreeTechnologyUnlockedSignal>().FiredBy<TechTreeModel>();
        Signal<TechTreeGateUnlockedSignal>().FiredBy<TechTreeModel>();
    }

    protected override void BindCommands()
    {
        // The lambda returns the method itself and does not call it, so a command's arguments have
        // to match the parameters of the method it is routed to.
        Command<CityMapCreateEntityCommand>().To((CityMapController c) => c.CreateBuilding);
        Command<CityMapCreateEntityForPremiumCommand>().To((CityMapController c) => c.CreateBuildingForPremium);
        Command<CityMapCancelBuildingUpgradeCommand>().To((CityMapController c) => c.CancelBuildingUpgrade);
        Command<CityRemoveBuildingCommand>().To((CityMapController c) => c.RemoveBuilding);
        Command<CityUpgradeBuildingCommand>().To((CityMapController c) => c.UpgradeBuilding);
        Command<CityPremiumUpgradeBuildingCommand>().To((CityMapController c) => c.PremiumUpgradeBuilding);
        Command<CityMapInstantFinishBuildingCommand>().To((CityMapController c) => c.InstantFinishBuilding);
        Command<RefreshCityCommand>().To((CityMapController c) => c.RefreshCity);
        Command<UnloadAllCityAssetsCommand>().To((CityMapController c) => c.UnloadCityAssets);
        // Moving has a controller of its own, while the other building commands above go to
        // CityMapController.
        Command<CityMapMoveEntityCommand>().To((CityMapMoveController c) => c.MoveBuilding);
        Command<ResourceRefreshCommand>().To((CityResourcesController c) => c.RefreshResources);
        // Selection goes straight to the model without a controller. The same model is the named
        // sender of CityEntitySelectedSignal and CityEntityDeselectedSignal, so a command comes
        // back to listeners as one of these signals.
        Command<CitySelectEntityCommand>().To((CityActionStateModel m) => m.UpdateSelectedEntity);
        Command<CityDeselectEntityCommand>().To((CityActionStateModel m) => m.DeselectEntity);
    }

    protected override void BindModels()
    {
        BindTables();
        // Neither interface is open to everyone: one class is named for reading and two for
        // writing. Other code reads research through ICityResearchDataProvider, which is bound
        // further down.
        Model<CityResearchModel>()
            .As<ICityEntityConfigResearchModel>(onlyFor: typeof(CityResearchDataProvider))
            .As<ICityEntityConfigResearchModelSetters>(typeof(UnlockedItemsStartupParser), typeof(UnlockItemsController));
        // Reading is meant for CityEntitiesModelDataProvider only, so other readers go through
        // ICityEntitiesModelDataProvider. The setters and the faker are bound without such a list.
        Model<CityEntitiesModel>()
            .As<ICityEntitiesModel>(onlyFor: typeof(CityEntitiesModelDataProvider))
            .As<ICityEntitiesModelSetters>().As<ICityEntitiesModelFaker>();
        // Here reading is open and only writing is limited, to the parser at startup and the map
        // controller afterwards. A new class that changes the areas has to be added to this list.
        Model<UnlockedAreasModel>()
            .As<IUnlockedAreasModel>().As<IUnlockedAreasModelSetters>(typeof(CityMapController), typeof(CityMapStartupParser));
        Model<CityMapSizeModel>().As<ICityMapSizeModel>().As<ICityMapSizeModelSetter>();
        Model<CityActionStateModel>().As<ICityActionStateModel>().As<ICityActionStateModelSetter>();

        // From here on, mostly providers that other code uses for reading, so that it does not
        // depend on the models above.
        Model<CityActionStateDataModelProvider>().As<ICityActionStateDataProvider>();
        Model<CityResearchDataProvider>().As<ICityResearchDataProvider>();
        Model<CityEntitiesModelDataProvider>().As<ICityEntitiesModelDataProvider>();
        Model<CityMapModelDataProvider>().As<ICityModelDataProvider>();
        Model<CityEntitySellCostDataProvider>().As<ICityEntitySellCostDataProvider>();
        Model<CityEntityRequirementsDataProvider>().As<ICityEntityRequirementsDataProvider>();
        Model<BuildingSlotConfigDataProvider>().As<IBuildingSlotConfigDataProvider>();
        Model<TechTreeSpriteResolver>().As<ITechTreeSpriteResolver>();
        Model<TopologicalDrawOrderHelper>().As<IDrawOrderHelper>();
        // Registered as a model although it is called a controller. CityGameState receives it
        // through this interface to switch the camera on and off.
        Model<CityMapCameraController>().As<ICityMapCameraController>();
    }

    protected override void BindControllers()
    {
        Model<StoragePopupHandler>().As<IStoragePopupHandler>();
        Controller<CityMapController>();
        Controller<CityResourcesController>();
        Controller<CityMapMoveController>();
        Controller<UnlockItemsController>();
        Controller<CityBehindDialogs>();
        // CityGameState asks for this class directly, while the INextScenes binding offers it to
        // code that does not need to know the city.
        LazyController<CityScenes>().As<INextScenes>();
        LazyController<CityArrival>();
    }

    private void BindTables()
    {
        Model<CityEntityConfigsDataProvider>().As<ICityEntityConfigsModelDataProvider>();
        // Two classes may write: the static data controller, which is also named as the one that
        // fills the table, and the startup parser. Both readers are providers, so other code gets
        // configurations through them.
        Model<CityEntityConfigsModel>()
            .As<ICityEntityConfigsGetter>(typeof(CityEntityConfigsDataProvider), typeof(ValueManipulationDataProvider))
            .As<ICityEntityConfigsModelSetters>(
                typeof(CityEntityConfigStaticDataController), typeof(CityEntityConfigsStartupParser))
            .FilledBy<CityEntityConfigStaticDataController>();
        // Anyone may read the caps, but only the controller that fills them gets the setters. The
        // connection strategies below follow the same pattern.
        Model<CityEntityConfigCapsModel>()
            .As<ICityEntityCapsModel>().As<ICityEntityCapsModelSetters>(onlyFor: typeof(CityEntityCapsStaticDataController))
            .FilledBy<CityEntityCapsStaticDataController>();
        Model<ConnectionStrategyConfigDataProvider>().As<IConnectionStrategyConfigDataProvider>();
        Model<ConnectionStrategyConfigModel>()
            .As<IConnectionStrategyConfigModel>()
            .As<IConnectionStrategyConfigModelSetters>(onlyFor: typeof(ConnectionStrategyConfigController))
            .FilledBy<ConnectionStrategyConfigController>();
    }
}
