/*
 * Loads the scene of the technology panel when it is first needed and passes requests on to the
 * mediator found in that scene. Open starts the loading coroutine or, once windowMediator is set,
 * fills and shows the panel directly. Leaving the tech tree state unloads the scene, so the next
 * Open has to load it again.
 */
namespace Tessary.Client.Game.Research.Tree;

/// <summary>Opens and closes the panel with the details of a technology. The panel slides in over the tech tree.</summary>
public interface IResearchManager
{
    void Open(ITechTreeTechnology technology);

    void Hide();

    void UnloadWindow();
}

public sealed class ResearchWindowManager : SignalSubscriber, IResearchManager
{
    private readonly ICoroutineService coroutines;
    private readonly ITechTreeModelDataProvider tree;
    private IResearchWindowMediator? windowMediator;
    private Routine? loading;

    public ResearchWindowManager(
        ICoroutineService coroutines, ITechTreeModelDataProvider tree, GameStateUnloadingSignal stateUnloading)
    {
        this.coroutines = coroutines;
        this.tree = tree;
        Subscribe(stateUnloading, (left, _) =>
        {
            if (left == GameStateId.TechTree)
                UnloadWindow();
        });
    }

    /// <summary>
    /// A gate gets no panel, so opening one closes the panel of the previous technology. While a
    /// load is running, loading is not null, which keeps a second load from starting.
    /// </summary>
    public void Open(ITechTreeTechnology technology)
    {
        if (tree.GetState(technology) == TechState.GATE)
            Hide();
        else if (windowMediator is not null)
            Show(technology);
        else if (loading is null)
            loading = coroutines.StartCoroutine(LoadWindow(technology));
    }

    public void Hide() => windowMediator?.Hide();

    public void UnloadWindow()
    {
        // Stops loading the panel. Otherwise, the panel would appear over the next screen.
        coroutines.StopCoroutine(loading);
        loading = null;
        // Without this reset, Open would call the mediator of the unloaded scene instead of
        // loading a new one.
        windowMediator = null;
        SceneLoadUtil.UnloadSceneIfLoadedWithoutYield(tree.GetResearchDialogSceneName());
    }

    private IEnumerator LoadWindow(ITechTreeTechnology technology)
    {
        yield return SceneLoadUtil.LoadSceneAdditiveAsync(
            tree.GetResearchDialogSceneName(), scene => windowMediator = scene.Roots[0].Get<IResearchWindowMediator>());
        // The load callback has set windowMediator by now, and Show does nothing without it.
        loading = null;
        Show(technology);
    }

    private void Show(ITechTreeTechnology technology)
    {
        windowMediator?.InitWithParam(technology);
        windowMediator?.Show();
    }
}
