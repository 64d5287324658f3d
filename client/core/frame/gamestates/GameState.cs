namespace Tessary.Client.Core.Frame.GameStates;

/// <summary>
/// A main mode of the client, such as the login, the city or the world map. A state that opens is loaded, resumed and entered. A
/// state that closes is exited, paused and unloaded.
/// </summary>
public interface IGameState
{
    GameStateId Id { get; }

    GameStateStatus Status { get; }

    IEnumerator Load();

    /// <summary>Called if another state is requested during <see cref="Load"/>, so that loading can end early.</summary>
    void AbortLoading();

    IEnumerator Resume();

    void Enter();

    void Exit();

    IEnumerator Pause();

    IEnumerator Unload(IGameState nextState);
}

/// <summary>
/// The base class of all game states, which keeps their status. Each state has only one instance, which is loaded again for every
/// visit.
/// </summary>
public abstract class GameState(GameStateId id) : SignalSubscriber, IGameState
{
    private GameStateUnloadingSignal.Trigger unloading = null!;

    public GameStateId Id => id;

    public GameStateStatus Status { get; private set; }

    public virtual IEnumerator Load()
    {
        Status = GameStateStatus.LOADING;
        yield break;
    }

    public virtual void AbortLoading()
    {
    }

    public virtual IEnumerator Resume()
    {
        Status = GameStateStatus.RESUMED;
        yield break;
    }

    public virtual void Enter() => Status = GameStateStatus.RUNNING;

    public virtual void Exit() => Status = GameStateStatus.RESUMED;

    public virtual IEnumerator Pause()
    {
        Status = GameStateStatus.LOADED;
        yield break;
    }

    public virtual IEnumerator Unload(IGameState nextState)
    {
        unloading.Fire(id, nextState.Id);
        Status = GameStateStatus.UNINITIALIZED;
        yield break;
    }

    [Inject]
    private void Initialize(GameStateUnloadingSignal.Trigger unloadingTrigger) => unloading = unloadingTrigger;
}
