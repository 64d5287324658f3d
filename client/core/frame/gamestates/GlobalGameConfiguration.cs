using Tessary.Client.Core.Frame.GameStates.City;
using Tessary.Client.Core.Frame.GameStates.Startup;
using Tessary.Client.Game.Research;

namespace Tessary.Client.Core.Frame.GameStates;

/// <summary>The game states' machine, model and signals.</summary>
public sealed class GlobalGameConfiguration : QuorConfigurationMapping
{
    protected override void BindSignals()
    {
        Signal<GameStateLoadedSignal>().FiredBy<GameStateModel>();
        Signal<GameStateWillChangeSignal>().FiredBy<GameStateMachine>();
        Signal<GameStateChangedSignal>().FiredBy<GameStateModel>();
        Signal<GameStateUnloadingSignal>().FiredBy<GameState>();
        Signal<CityGameStateLoadedFirstTimeSignal>().FiredBy<CityGameState>();
        Signal<TechTreeTechnologyFocusRequestedSignal>();
        Signal<GameStateTransitionFinished>();
        Signal<LoadingBackgroundUpdatedSignal>();
    }

    protected override void BindCommands()
    {
        Command<OpenGameStateCommand>().To((GameStateMachine c) => c.GotoState);
        Command<OpenGameStateWithCallbackCommand>().To((GameStateMachine c) => c.GotoState);
        Command<ReturnToPreviousGameStateCommand>().To((GameStateMachine c) => c.ReturnToPreviousGameState);
    }

    protected override void BindModels()
    {
        Model<GameStateModel>().As<IGameStateModelDataProvider>().As<IGameStateModelSetters>(onlyFor: typeof(GameStateMachine));
        Model<ResearchTechnologiesConfigModel>()
            .As<IResearchTechnologiesConfigDataProvider>()
            .As<IResearchTechnologiesConfigModelSetters>(onlyFor: typeof(ResearchTechnologiesConfigController))
            .FilledBy<ResearchTechnologiesConfigController>();
        Model<ResearchTechnologySectionConfigModel>()
            .As<IResearchTechnologySectionConfigsModel>()
            .As<IResearchTechnologySectionsConfigModelSetters>(onlyFor: typeof(ResearchTechnologySectionsConfigController))
            .FilledBy<ResearchTechnologySectionsConfigController>();
        Model<ResearchTechnologySectionConfigsDataProvider>().As<IResearchTechnologySectionsConfigDataProvider>();
    }

    protected override void BindControllers()
    {
        LazyController<GameStateMachine>().As<IGameStateMachine>();
        LazyController<LoadingWaits>();
        LazyController<FirstRequests>();
        LazyController<CityScenes>();
        LazyController<CityArrival>();
    }
}
