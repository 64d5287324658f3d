/*
 * Runs the steps of a state change as one coroutine, and subclasses override Execute to reorder or
 * drop these protected steps. Abort can arrive between any two of them: it sets two flags, which
 * LoadNewState and UnloadLoadingScene read only when they get there. The old state is therefore
 * still closed after an abort.
 */
namespace Tessary.Client.Core.Frame.GameStates.Transitions;

/// <summary>Replaces one game state with another while a loading scene covers the screen.</summary>
public class LoadingTransition(string loadingSceneName, IGameState? currentState, IGameState newState) : ITransition
{
    private bool aborted;
    private bool hideLoadingScreenOnExit = true;

    public IGameState GetNewGameState() => newState;

    public IGameState? GetOldGameState() => currentState;

    public void Abort(bool keepShowingLoadingScreen)
    {
        aborted = true;
        hideLoadingScreenOnExit = !keepShowingLoadingScreen;
        if (newState.Status == GameStateStatus.LOADING)
            newState.AbortLoading();
    }

    public virtual IEnumerator Execute()
    {
        yield return LoadLoadingScene();
        yield return UnloadCurrentState();
        yield return LoadNewState();
        yield return UnloadLoadingScene();
    }

    protected IEnumerator LoadLoadingScene() => SceneLoadUtil.LoadSceneIfMissing(loadingSceneName);

    protected IEnumerator UnloadCurrentState() => TransitionSteps.Undo(currentState, newState);

    protected IEnumerator LoadNewState()
    {
        // Checked again before each step, because Abort can come while Load or Resume is running.
        // An abort during Load skips both Resume and Enter.
        if (!aborted)
            yield return newState.Load();
        if (!aborted)
            yield return newState.Resume();
        if (!aborted)
            newState.Enter();
    }

    protected IEnumerator UnloadLoadingScene()
    {
        if (hideLoadingScreenOnExit)
            yield return TransitionSteps.UnloadLoadingScenes();
    }
}
