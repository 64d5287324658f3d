namespace Tessary.Client.Core.Frame.GameStates.Transitions;

/// <summary>Leaves its loading scene up for the city's first load.</summary>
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
