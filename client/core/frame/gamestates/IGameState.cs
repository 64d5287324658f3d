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
