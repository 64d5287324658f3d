namespace Tessary.Client.Core.Frame.GameStates;

/// <summary>Loaded, resumed and entered when it becomes current; exited, paused and unloaded when another replaces it.</summary>
public interface IGameState
{
    GameStateId Id { get; }

    GameStateStatus Status { get; }

    IEnumerator Load();

    /// <summary>Another state was asked for during <see cref="Load"/>, which may end early.</summary>
    void AbortLoading();

    IEnumerator Resume();

    void Enter();

    void Exit();

    IEnumerator Pause();

    IEnumerator Unload(IGameState nextState);
}

/// <summary>Keeps a state's status. One instance serves every visit, so each load resets what the last visit left.</summary>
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
