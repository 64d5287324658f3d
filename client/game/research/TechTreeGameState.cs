/*
 * Opens and closes the tech tree scene, and keeps loading until the scene's scroll view reports
 * that it is initialized.
 */
namespace Tessary.Client.Game.Research;

public sealed class TechTreeGameState(LoadingWaits waits, LoadTechTreeStartupCommand loadTechTree)
    : GameState(GameStateId.TechTree)
{
    private bool isDataLoaded;

    public override IEnumerator Load()
    {
        yield return base.Load();
        yield return waits.ForRequiredBundles();

        // The flag is still true if the tech tree was opened before.
        isDataLoaded = false;
        yield return SceneLoadUtil.LoadSceneAdditiveAsync(SceneNames.TechTree);
        // The request follows the scene, so that the scene's objects exist when the answer
        // arrives.
        waits.Ask(loadTechTree.Execute);
        yield return waits.UntilAnswered(() => isDataLoaded, "the tech tree");
        SceneLoadUtil.SetActiveScene(SceneNames.TechTree);
    }

    public override IEnumerator Unload(IGameState nextState)
    {
        yield return base.Unload(nextState);
        yield return SceneLoadUtil.UnloadSceneIfLoaded(SceneNames.TechTree);
    }

    /// <summary>
    /// The view's signal ends the wait, not the server's answer, so the tree is ready to be shown.
    /// </summary>
    [Inject]
    private void Initialize(TechTreeScrollViewInitializedSignal viewInitialized) =>
        Subscribe(viewInitialized, () => isDataLoaded = true);
}
