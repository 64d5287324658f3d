namespace Tessary.Client.Core.Frame.GameStates.Transitions;

/// <summary>The steps that all kinds of transition share.</summary>
internal static class TransitionSteps
{
    private static readonly string[] LoadingScenes =
        [SceneNames.CityLoading, SceneNames.ModuleSwitch, SceneNames.CityToLoginSwitch];

    /// <summary>
    /// Closes a state: exits, pauses and unloads it. Skips the steps that are not necessary in its current status.
    /// </summary>
    public static IEnumerator Undo(IGameState? state, IGameState next)
    {
        if (state is null)
            yield break;
        if (state.Status == GameStateStatus.RUNNING)
            state.Exit();
        if (state.Status == GameStateStatus.RESUMED)
            yield return state.Pause();
        if (state.Status is GameStateStatus.LOADED or GameStateStatus.LOADING || state.Id == GameStateId.Download)
            yield return state.Unload(next);
    }

    /// <summary>Removes all loading screens, even one that an interrupted transition has left behind.</summary>
    public static IEnumerator UnloadLoadingScenes()
    {
        foreach (var scene in LoadingScenes)
            yield return SceneLoadUtil.UnloadSceneIfLoaded(scene);
    }
}
