namespace Tessary.Client.Core.Frame.GameStates.Transitions;

/// <summary>
/// Opens the download screen before the old state is unloaded. If the download screen is already open, it is closed first.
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
