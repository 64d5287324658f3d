namespace Tessary.Client.Core.Frame.GameStates.Transitions;

/// <summary>
/// Opens the new state, and then removes the old state and any loading scene. If the current state is opened again, it is
/// unloaded first.
/// </summary>
public sealed class SimpleTransition(IGameState? currentState, IGameState newState) : ITransition
{
    private bool aborted;

    public IGameState GetNewGameState() => newState;

    public IGameState? GetOldGameState() => currentState;

    public void Abort(bool keepShowingLoadingScreen) => aborted = true;

    public IEnumerator Execute()
    {
        if (currentState == newState)
            yield return TransitionSteps.Undo(currentState, newState);
        yield return newState.Load();
        if (!aborted)
        {
            yield return newState.Resume();
            newState.Enter();
        }

        if (currentState != newState)
            yield return TransitionSteps.Undo(currentState, newState);
        yield return TransitionSteps.UnloadLoadingScenes();
    }
}
