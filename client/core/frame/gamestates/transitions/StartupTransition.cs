namespace Tessary.Client.Core.Frame.GameStates.Transitions;

/// <summary>Shows a loading scene and leaves it open, because the city is loaded next.</summary>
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
