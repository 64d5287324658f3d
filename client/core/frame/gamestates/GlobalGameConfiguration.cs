/*
 * Wires up the switching between game states. A caller executes one of the commands,
 * GameStateMachine runs the transition, and GameStateModel then stores the new state and fires the
 * changed and loaded signals. Helpers that the states use while loading, such as LoadingWaits and
 * StartupDataWait, are bound here too.
 */
using Tessary.Client.Core.Frame.GameStates.Startup;

namespace Tessary.Client.Core.Frame.GameStates;

/// <summary>Binds the state machine of the game states, with its model and signals.</summary>
public sealed class GlobalGameConfiguration : QuorConfigurationMapping
{
    protected override void BindSignals()
    {
        Signal<GameStateLoadedSignal>().FiredBy<GameStateModel>();
        Signal<GameStateWillChangeSignal>().FiredBy<GameStateMachine>();
        Signal<GameStateChangedSignal>().FiredBy<GameStateModel>();
        Signal<GameStateUnloadingSignal>().FiredBy<GameState>();
        Signal<GameStateTransitionFinished>();
        Signal<LoadingBackgroundUpdatedSignal>();
    }

    protected override void BindCommands()
    {
        Command<OpenGameStateCommand>().To((GameStateMachine c) => c.GotoState);
        Command<OpenGameStateWithCallbackCommand>().To((GameStateMachine c) => c.GotoState);
        Command<ReturnToPreviousGameStateCommand>().To((GameStateMachine c) => c.ReturnToPreviousGameState);
    }

    /// <summary>
    /// Only the state machine receives the setter interface. Other classes can read the current
    /// state, but cannot change it outside a transition.
    /// </summary>
    protected override void BindModels() =>
        Model<GameStateModel>().As<IGameStateModelDataProvider>().As<IGameStateModelSetters>(onlyFor: typeof(GameStateMachine));

    protected override void BindControllers()
    {
        LazyController<GameStateMachine>().As<IGameStateMachine>();
        LazyController<LoadingWaits>();
        LazyController<StartupDataWait>();
        LazyController<SessionStarts>();
    }
}
