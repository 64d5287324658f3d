namespace Tessary.Client.Core.Frame.GameStates.Transitions;

/// <summary>Brings up the download screen before the old state goes, unless that is the download state itself.</summary>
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
