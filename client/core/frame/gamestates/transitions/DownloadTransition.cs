namespace Tessary.Client.Core.Frame.GameStates.Transitions;

/// <summary>
/// Opens the download screen before the old state is unloaded. If the download state is opened again, it is unloaded first.
/// </summary>
public sealed class DownloadTransition(string loadingSceneName, IGameState? currentState, IGameState newState)
    : LoadingTransition(loadingSceneName, currentState, newState)
{
    public override IEnumerator Execute()
    {
        var toItself = GetOldGameState() == GetNewGameState();
        if (toItself)
            yield return UnloadCurrentState();
        yield return LoadNewState();
        yield return UnloadLoadingScene();
        if (!toItself)
            yield return UnloadCurrentState();
    }
}
