namespace Tessary.Client.Core.Frame.GameStates;

public interface IGameStateMachine
{
    bool IsInTransition();

    /// <exception cref="ArgumentException">A state with that id is registered already.</exception>
    void RegisterGameState(IGameState state);

    /// <summary>Aborts the running transition and replaces the waiting one. An id without a state is ignored.</summary>
    void GotoState(GameStateId id);

    /// <summary>Whether the running transition leads to that state.</summary>
    bool IsActiveTransition(GameStateId id);
}
