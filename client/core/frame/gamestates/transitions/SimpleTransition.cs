namespace Tessary.Client.Core.Frame.GameStates.Transitions;

/// <summary>
/// Brings up the new state first, then removes the old one and any loading scene. A state asked for again starts afresh.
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
