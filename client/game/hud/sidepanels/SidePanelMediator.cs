/*
 * Runs one sliding panel of the HUD: it loads the contents from scenes, decides when the panel may
 * be seen, and turns handle presses, touches and the back signal into movements. Initialize wires
 * the view, starts the automatic loads and registers the panel. Each load is a coroutine, and
 * Attach hands its result to SidePanelView, which does the moving. The view's four events go back
 * to all loaded contents with the id of the content concerned.
 */
using Tessary.Client.Core.Frame.Settings;
using Tessary.Client.Engine.Input;
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Game.City.Modes;

namespace Tessary.Client.Game.Hud.SidePanels;

public interface ISidePanelMediator
{
    /// <summary>Raised whenever the panel moves. The argument is the panel's node.</summary>
    event Action<Node>? OnPanelPositionChanged;

    /// <summary>Whether the panel is open and visible.</summary>
    bool IsViewExpanded { get; }

    SidePanelExpandDirection ExpandTo { get; }
}

/// <summary>A panel that slides in from an edge of the screen.</summary>
public abstract class SidePanelMediator : AbstractHUDElement, ISidePanelMediator
{
    private static readonly GameStateId[] GameStateIdsWithSidePanel =
    [
        GameStateId.City, GameStateId.TechTree, GameStateId.WorldMap, GameStateId.FellowshipAdventure, GameStateId.Spire,
        GameStateId.Visiting,
    ];

    /// <summary>The key of the panel's contents in <c>SidePanelConfig</c>.</summary>
    [Wired] private readonly string sidePanelId = "";
    [Wired] private readonly SidePanelView sidePanelView = null!;

    private readonly Dictionary<SidePanelContentId, AbstractSidePanelContent> loadedContents = [];

    /// <summary>The contents that are being loaded. The value is false if the content is no longer needed.</summary>
    private readonly Dictionary<SidePanelContentId, bool> currentlyLoadingContents = [];

    private Dictionary<SidePanelContentId, SidePanelContentEntry> contentEntries = [];
    private ICoroutineService routines = null!;
    private IInputController input = null!;
    /// <summary>
    /// The active id survives a collapse, so that a press on the same handle reopens the same
    /// content through TogglePanel. It is EMPTY until the first press and after an unload.
    /// </summary>
    private SidePanelContentId currentActiveContentId = SidePanelContentId.EMPTY, targetContentId = SidePanelContentId.EMPTY;

    public event Action<Node>? OnPanelPositionChanged
    {
        add => sidePanelView.OnPanelPositionChanged += value;
        remove => sidePanelView.OnPanelPositionChanged -= value;
    }

    public override int ZOrdering => 4700;

    /// <summary>
    /// IsExpanded changes only when a movement ends, so a closed panel still counts as closed while
    /// it slides open, and an open one as open while it slides shut.
    /// </summary>
    public virtual bool IsViewExpanded => sidePanelView is { IsExpanded: true, IsShown: true };

    public SidePanelExpandDirection ExpandTo => sidePanelView.ExpandTo;

    public override void Show() => sidePanelView.SetViewActive(true);

    public override void Hide() => sidePanelView.SetViewActive(false);

    /// <summary>
    /// Starts loading the content, unless it is already loaded or being loaded, or the panel has no entry for it.
    /// </summary>
    public void LoadSidePanelContent(SidePanelContentId contentId)
    {
        if (loadedContents.ContainsKey(contentId) || !contentEntries.TryGetValue(contentId, out var entry))
            return;
        // Setting the flag again revokes an earlier unload. The running coroutine then keeps its
        // result, and a second one would load the scene twice.
        var isOnItsWay = currentlyLoadingContents.ContainsKey(contentId);
        currentlyLoadingContents[contentId] = true;
        if (!isOnItsWay)
            routines.StartCoroutine(Load(contentId, entry.ContentSceneName));
    }

    /// <summary>Also closes the panel immediately, without an animation.</summary>
    public void UnloadSidePanelContent(SidePanelContentId contentId)
    {
        // Only an existing entry may be set to false. A new one would have no coroutine to remove
        // it, and LoadSidePanelContent would then believe the content to be on its way and never
        // load it.
        if (currentlyLoadingContents.ContainsKey(contentId))
            currentlyLoadingContents[contentId] = false;
        if (loadedContents.Remove(contentId, out var content))
            sidePanelView.RemoveContent(content);
        // Without animation, both collapse events are raised before this returns, and their
        // handlers read the active id, so the ids are cleared afterwards. If the old id stayed,
        // the first press after a reload would only toggle the panel and not activate the new
        // content.
        sidePanelView.Collapse(animated: false);
        currentActiveContentId = SidePanelContentId.EMPTY;
        targetContentId = SidePanelContentId.EMPTY;
    }

    public void SetHandleContainerActive(bool active) => sidePanelView.SetHandleContainerActive(active);

    /// <summary>
    /// The city mode counts only in City and Visiting: on the world map any mode will do, but in
    /// the city CREATE_ENTITY makes this false.
    /// </summary>
    protected override bool ShouldShowHud() => !IsWindowOpen && GameStateIdsWithSidePanel.Contains(GameState)
        && (GameState is not (GameStateId.City or GameStateId.Visiting) || CityMode == CityActionState.DEFAULT
            || CityMode == CityActionState.AUTO_COLLECT || CityMode == CityActionState.VISITING);

    protected override void OnGameStateChanged(GameStateId gameStateId) => ShowHudDependingOnState();

    protected override void OnCityModeChanged(CityActionState cityActionState) => ShowHudDependingOnState();

    protected override void OnWindowOpened(OpenedDialogData openedDialogData) => Hide();

    protected override void OnAllWindowsClosed() => OnGameStateChanged(GameState);

    protected override void OnUpdate()
    {
        // Only the first touch counts, and only when it has just begun, so a finger held down
        // since before the panel opened does not close it.
        if (sidePanelView is { IsClosingAutomatically: true, IsExpanded: true } && input.TouchCount > 0
            && input.GetTouch(0) is { Phase: TouchPhase.Began } touch && !IsOnHandle(touch.Position))
            sidePanelView.Collapse(animated: true);
    }

    [Inject]
    private void Initialize(
        ISettings settings, ICoroutineService coroutineService, IInputController inputController, IHUDModelSetter hud,
        RegisterSidePanelMediatorCommand register, BackButtonPressedWithWithOpenSidePanelsSignal backPressed)
    {
        routines = coroutineService;
        input = inputController;
        contentEntries = settings.GetSidePanelData(sidePanelId).SidePanelEntries;
        // Records the present position as the collapsed one, so it must run before anything moves
        // the panel.
        sidePanelView.SetupView();
        sidePanelView.OnWillExpand += () => Tell(content => content.OnWillExpand(targetContentId));
        sidePanelView.OnDidExpand += () => Tell(content => content.OnDidExpand(currentActiveContentId));
        sidePanelView.OnWillCollapse += () => Tell(content => content.OnWillCollapse(currentActiveContentId));
        sidePanelView.OnDidCollapse += () => Tell(content => content.OnDidCollapse(currentActiveContentId));
        foreach (var (contentId, entry) in contentEntries)
        {
            if (entry.AutoLoad)
                LoadSidePanelContent(contentId);
        }

        hud.RegisterSidePanel(this);
        register.Execute(this);
        // The panels share this signal, so each reacts only if it is the argument itself.
        Subscribe(backPressed, panel =>
        {
            if (panel == this)
                sidePanelView.Collapse(animated: true);
        });
    }

    // A press on a handle switches the content or closes the panel anyway.
    private bool IsOnHandle(Vector2 screenPoint) => Stage.Get<EventSystem>().Raycast(screenPoint) is { } hit
        && loadedContents.Values.Any(content => content.HandleMediator is { } handle && hit.IsInside(handle.Node));

    private void Tell(Action<AbstractSidePanelContent> news)
    {
        foreach (var content in loadedContents.Values)
            news(content);
    }

    private IEnumerator Load(SidePanelContentId contentId, string sceneName)
    {
        Scene? scene = null;
        yield return SceneLoadUtil.LoadSceneAdditiveAsync(sceneName, loaded => scene = loaded);
        // The flag is read only now, so that requests made during the load count: load, unload
        // leaves false and the scene is dropped, while load, unload, load leaves true and it is
        // attached. The entry is removed even if no scene arrived, so a later call can try again.
        currentlyLoadingContents.Remove(contentId, out var isWanted);
        if (scene is null)
            yield break;
        // Must come before the unload, because AddContent moves the handle and the content
        // container out of the loaded scene.
        if (isWanted && this.IsAlive())
            Attach(contentId, scene);
        Stage.Scenes.Unload(scene);
    }

    private void Attach(SidePanelContentId contentId, Scene scene)
    {
        if (scene.Roots is not [var root, ..])
        {
            Log.Error($"Could not find root object in scene ({scene.Name}) while loading content for side panel.");
        }
        else if (root.GetInChildren<AbstractSidePanelContent>(includeInactive: true) is not { } content)
        {
            Log.Error($"Could not find side panel content in scene ({scene.Name}).");
        }
        else
        {
            content.ContentId = contentId;
            loadedContents[contentId] = content;
            content.HandleMediator?.SetHandleAction(OnHandlePressed);
            sidePanelView.AddContent(content);
            content.Node.SetActive(false);
        }
    }

    private void OnHandlePressed(SidePanelHandleMediator handle)
    {
        var (pressedId, content) = loadedContents.FirstOrDefault(pair => pair.Value.HandleMediator == handle);
        if (content is null)
            return;
        // Set before the view is called, because Expand raises OnWillExpand at once and the
        // handler reads this id.
        targetContentId = pressedId;
        var expandLogic = contentEntries[pressedId].ExpandLogic;
        // With A and B loaded, the first press on A shows A, a second press closes the panel, and
        // a press on B while A is open swaps the content and leaves the panel open.
        if (targetContentId == currentActiveContentId)
        {
            sidePanelView.TogglePanel(expandLogic);
        }
        else
        {
            currentActiveContentId = pressedId;
            sidePanelView.ShowContent(content, expandLogic);
        }
    }
}
