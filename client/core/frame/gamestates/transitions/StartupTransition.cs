namespace Tessary.Client.Core.Frame.GameStates.Transitions;

/// <summary>
/// The transition to <see cref="GameStateId.Startup"/>. Leaves the loading scene open for the next transition, which loads the
/// city.
/// </summary>
public sealed class StartupTransition(string loadingSceneName, IGameState? currentState, IGameState newState)
    : LoadingTransition(loadingSceneName, currentState, newState)
{
    public override IEnumerator Execute()
    {
        yield return LoadLoadingScene();
        yield return UnloadCurrentState();
        yield return LoadNewState();
    }
}
