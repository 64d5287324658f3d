/*
 * Opens the tech tree's scene, requests its data and counts as loaded only when the scroll view
 * reports that it is initialized.
 */
using Tessary.Client.Game.Research;

namespace Tessary.Client.Core.Frame.GameStates.Modules;

public sealed class TechTreeGameState(
    LoadingWaits waits, LoadTechTreeStartupCommand loadTechTree, ITechTreeModelDataProvider techTree)
    : GameState(GameStateId.TechTree)
{
    /// <summary>
    /// Set by the view's signal. Load resets it, because a report from an earlier opening would
    /// otherwise end the wait at once.
    /// </summary>
    private bool isDataLoaded;

    public override IEnumerator Load()
    {
        yield return base.Load();
        var scene = techTree.GetGameStateSceneName();

        // Before the scene: its view may report at once, with data it already has.
        isDataLoaded = false;
        yield return SceneLoadUtil.LoadSceneAdditiveAsync(scene);
        loadTechTree.Execute();
        // If the signal does not come, this throws, and GameStateMachine leads back to the city.
        yield return waits.UntilAnswered(() => isDataLoaded, "the tech tree");
        SceneLoadUtil.SetActiveScene(scene);
    }

    public override IEnumerator Unload(IGameState nextState)
    {
        yield return base.Unload(nextState);
        yield return SceneLoadUtil.UnloadSceneIfLoaded(techTree.GetGameStateSceneName());
    }

    [Inject]
    private void Initialize(TechTreeScrollViewInitializedSignal viewInitialized) =>
        Subscribe(viewInitialized, () => isDataLoaded = true);
}
