using Tessary.Client.Core.Communication;
using Tessary.Client.Core.Frame.GameStates.Transitions;

namespace Tessary.Client.Core.Frame.GameStates;

public interface IGameStateMachine
{
    bool IsInTransition();

    /// <exception cref="ArgumentException">A state with that id is registered already.</exception>
    void RegisterGameState(IGameState state);

    /// <summary>
    /// Aborts the running transition, and then opens the given state. Does nothing if no state with this id is registered.
    /// </summary>
    void GotoState(GameStateId id);

    /// <summary>Whether the running transition leads to that state.</summary>
    bool IsActiveTransition(GameStateId id);
}

/// <summary>
/// Runs one transition between game states at a time and keeps at most one waiting. If a transition fails or a logout ends it,
/// the current state does not change. The next transition unloads the half-opened state.
/// </summary>
public sealed class GameStateMachine : IGameStateMachine
{
    private readonly Dictionary<GameStateId, IGameState> allGameStates = [];
    private readonly List<IGameState> leftovers = [];
    private readonly ICoroutineService routines;
    private readonly IGameStateModelSetters setters;
    private readonly IGameStateModelDataProvider model;
    private readonly GameStateWillChangeSignal.Trigger willChange;
    private readonly GameStateTransitionFinished.Trigger finished;
    private readonly OpenUnrecoverableErrorPopupCommand openUnrecoverableError;
    private Request? next;

    public GameStateMachine(
        ICoroutineService routines,
        IGameStateModelSetters setters,
        IGameStateModelDataProvider model,
        GameStateWillChangeSignal.Trigger willChange,
        GameStateTransitionFinished.Trigger finished,
        OpenUnrecoverableErrorPopupCommand openUnrecoverableError,
        LogoutSignal logout)
    {
        this.routines = routines;
        this.setters = setters;
        this.model = model;
        this.willChange = willChange;
        this.finished = finished;
        this.openUnrecoverableError = openUnrecoverableError;
        logout.Listen(Invalidate);
    }

    private Request? Active
    {
        get;
        set
        {
            field = value;
            Stage.Current.Get<HostDevice>().IsLoading = value is not null;
        }
    }

    private bool IsInitialCityLoading => Active is not null && Stage.Current.Scenes.IsLoaded(SceneNames.CityLoading);

    public bool IsInTransition() => Active is not null;

    public bool IsActiveTransition(GameStateId id) => Active?.Target.Id == id;

    public void RegisterGameState(IGameState state) => allGameStates.Add(state.Id, state);

    public void GotoState(GameStateId id) => GotoState(id, null);

    public void GotoState(GameStateId id, IGameStateCallback? callback)
    {
        if (!allGameStates.TryGetValue(id, out var state))
            return;
        ErrorTracking.LogFormat("Switching to gamestate {0}", id);
        var transition = GetTransition(state);
        if (id == GameStateId.Login)
        {
            CancelAll();
            Begin(new Request(transition, null));
            return;
        }

        next = new Request(transition, callback);
        Active?.Transition.Abort(id == GameStateId.Download || transition.GetType() == Active.Transition.GetType());
        ExecuteNextTransition();
    }

    public void ReturnToPreviousGameState() =>
        GotoState(Active is null ? model.PreviousGameStateId : Active.Transition.GetOldGameState()?.Id ?? GameStateId.Unknown);

    /// <summary>Ends the running transition and forgets the waiting one. The current state stays.</summary>
    public void Invalidate() => CancelAll();

    private static bool IsModule(GameStateId id) =>
        id is GameStateId.WorldMap or GameStateId.TechTree or GameStateId.Visiting
            or GameStateId.FellowshipAdventure or GameStateId.Spire;

    private ITransition GetTransition(IGameState target)
    {
        var from = Active?.Target ?? model.CurrentGameState;
        return target.Id switch
        {
            GameStateId.RaceSelection => new SimpleTransition(from, target),
            GameStateId.Login when from?.Id == GameStateId.City =>
                new LoadingTransition(SceneNames.CityToLoginSwitch, from, target),
            GameStateId.Login or GameStateId.AutomaticLogin => new LoginTransition(from, target),
            GameStateId.Startup => new StartupTransition(SceneNames.CityLoading, from, target),
            GameStateId.Download => new DownloadTransition(SceneNames.CityLoading, from, target),
            _ => new LoadingTransition(IsInitialCityLoading ? SceneNames.CityLoading : SceneNames.ModuleSwitch, from, target),
        };
    }

    private void ExecuteNextTransition()
    {
        if (Active is not null || next is not { } request)
            return;
        // The request becomes active before the signal fires. If a listener requests another transition, that one has to wait.
        Active = request;
        next = null;
        willChange.Fire(request.Target.Id);
        if (Active == request)
            Begin(request);
    }

    private void Begin(Request request)
    {
        Active = request;
        request.Routine = routines.StartCoroutine(ExecuteTransition(request));

        // The routine's first step ran before `request.Routine` was set, and may have failed or been cancelled.
        RecoverIfFailed(request);
        if (Active != request)
            request.Routine.Stop();
    }

    private IEnumerator ExecuteTransition(Request request)
    {
        try
        {
            while (leftovers is [var state, ..])
            {
                leftovers.RemoveAt(0);
                if (state != request.Transition.GetOldGameState() && state.Status != GameStateStatus.UNINITIALIZED)
                    yield return TransitionSteps.Undo(state, request.Target);
            }

            yield return request.Transition.Execute();
            if (Active == request)
                Finish(request);
        }
        finally
        {
            RecoverIfFailed(request);
        }
    }

    private void Finish(Request request)
    {
        var wasEntered = request.Target.Status == GameStateStatus.RUNNING;
        setters.SetGameState(request.Target);
        request.Report(wasEntered);
        if (Active != request)
            return;
        Active = null;
        ExecuteNextTransition();
        finished.Fire(request.Target.Id);
    }

    private void CancelAll()
    {
        next = null;
        Active?.Transition.Abort(keepShowingLoadingScreen: false);
        GiveUpActive();
    }

    private void GiveUpActive()
    {
        if (Active is not { } request)
            return;
        Active = null;
        leftovers.Add(request.Target);
        if (request.Transition.GetOldGameState() is { } old)
            leftovers.Add(old);
        request.Routine?.Stop();
        request.Report(wasEntered: false);
    }

    /// <summary>
    /// If a transition fails, starts the waiting one. If none is waiting, the failure of a screen such as the world map leads
    /// back to the city. Other failures lead to a popup and a new login.
    /// </summary>
    private void RecoverIfFailed(Request request)
    {
        if (Active != request || request.Routine?.Failure is not { } failure)
            return;
        var id = request.Target.Id;
        ErrorTracking.RecordException("GameStateTransitionFailed", $"The switch to {id} failed: {failure.Message}", failure);
        GiveUpActive();

        // Drops the waiting transition, because after a failed start-up it would run on half-filled models.
        if (id == GameStateId.Startup)
            next = null;
        if (next is not null)
            ExecuteNextTransition();
        else if (IsModule(id))
            GotoState(GameStateId.City);
        else
            openUnrecoverableError.Execute(null);
    }

    private sealed class Request(ITransition transition, IGameStateCallback? callback)
    {
        public ITransition Transition => transition;

        public IGameState Target => transition.GetNewGameState();

        public Routine? Routine { get; set; }

        /// <summary>Tells the callback, only once, how the transition ended. An exception in the callback is logged.</summary>
        public void Report(bool wasEntered)
        {
            var listener = callback;
            callback = null;
            try
            {
                if (wasEntered)
                    listener?.GameStateLoaded();
                else
                    listener?.LoadingAborted();
            }
            catch (Exception exception)
            {
                Log.Exception(exception, $"The callback of the game state {Target.Id}");
            }
        }
    }
}
