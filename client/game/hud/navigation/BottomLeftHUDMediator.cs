/*
 * Chooses which navigation buttons to show from the game state, the city mode and open windows.
 * Both state and mode are translated to a ButtonGroup, which UpdateView remembers, applies to the
 * buttons and shows. Visibility has two layers: each button decides for itself whether it fits the
 * group, and the container is active only while this element is shown and has at least one active
 * button. Hiding keeps the remembered group, so the same buttons can return later.
 */
using Tessary.Client.Engine.Device;
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Game.City.Modes;
using Tessary.Client.Game.City.Views.Flat;
using Tessary.Client.Game.WorldMap;

namespace Tessary.Client.Game.Hud.Navigation;

/// <summary>The navigation buttons in the lower left corner. Escape presses the button that leads back.</summary>
public sealed class BottomLeftHUDMediator : AbstractHUDElement
{
    /// <summary>
    /// A state without an entry here is reported as an error and shows no buttons, so a new
    /// GameStateId needs one.
    /// </summary>
    private static readonly Dictionary<GameStateId, ButtonGroup> GameStateButtonGroupMapping = new()
    {
        [GameStateId.City] = ButtonGroup.City,
        [GameStateId.WorldMap] = ButtonGroup.WorldMap,
        [GameStateId.TechTree] = ButtonGroup.TechTree,
        [GameStateId.Spire] = ButtonGroup.Spire,
        [GameStateId.FellowshipAdventure] = ButtonGroup.FellowshipAdventure,
        [GameStateId.Visiting] = ButtonGroup.Visiting,
        [GameStateId.Unknown] = ButtonGroup.Hidden,
        [GameStateId.Startup] = ButtonGroup.Hidden,
        [GameStateId.Download] = ButtonGroup.Hidden,
        [GameStateId.Login] = ButtonGroup.Hidden,
        [GameStateId.RaceSelection] = ButtonGroup.Hidden,
    };

    private static readonly CityActionState[] ExitModeCityActionStates =
        [CityActionState.MOVE_ENTITY, CityActionState.SELL_ENTITY, CityActionState.EXPANSION, CityActionState.SPELL];

    /// <summary>Holds the buttons and their background.</summary>
    [Wired] private readonly Node buttonContainer = null!;
    [Wired] private readonly ExpandableButtonContainer expandableButtonContainer = null!;
    [Wired] private readonly NavigationButton? backToWorldMapButton, backToCityButton, exitModeButton;

    [Inject] private readonly IGameStateMachine gameStateMachine = null!;
    [Inject] private readonly ShowExitGamePromptCommand showExitGamePrompt = null!;

    private NavigationButton[] navigationButtons = [];
    /// <summary>
    /// Starts as Unknown, which UpdateView ignores, so leaving a province before a group was set
    /// changes nothing.
    /// </summary>
    private ButtonGroup shownButtonGroup;
    private bool isShown;

    public override int ZOrdering => 3501;

    public override void Show()
    {
        isShown = true;
        UpdateMembers();
    }

    public override void Hide()
    {
        isShown = false;
        UpdateMembers();
    }

    protected override void OnWake()
    {
        // Inactive buttons are included, because a button that starts hidden must still be told
        // when to appear.
        navigationButtons = [.. Node.GetAllInChildren<NavigationButton>(includeInactive: true)];
        foreach (var button in navigationButtons)
            button.OnVisibilityChanged += _ => UpdateMembers();
    }

    protected override void OnGameStateChanged(GameStateId gameStateId) => UpdateView(GetButtonGroupFromGameState(gameStateId));

    /// <summary>
    /// The buttons stay away during the change, until the next state or mode shows them again.
    /// </summary>
    protected override void OnGameStateUnloaded(GameStateId unloadedGameStateId, GameStateId newGameStateId) => Hide();

    protected override void OnCityModeChanged(CityActionState cityActionState) =>
        UpdateView(GetButtonGroupFromCityAction(cityActionState));

    protected override void OnWindowOpened(OpenedDialogData openedDialogData) => Hide();

    protected override void OnAllWindowsClosed()
    {
        // In the city the group is worked out again from the mode, because a mode such as HIDDEN
        // must keep the buttons away after the windows close.
        if (GameState == GameStateId.City && CityMode is { } mode)
            OnCityModeChanged(mode);
        else
            Show();
    }

    [Inject]
    private void Initialize(
        VisitProvinceSignal visitProvince, LeaveProvinceSignal leaveProvince, BottomLeftMenuExpandedSignal expanded,
        BackButtonPressedWithoutOpenDialogsSignal backPressed)
    {
        // Bypasses UpdateView, so the remembered group survives and can be restored on leaving the
        // province.
        Subscribe(visitProvince, _ => UpdateButtons(ButtonGroup.Hidden));
        Subscribe(leaveProvince, _ => UpdateView(shownButtonGroup));
        Subscribe(expanded, () => UpdateButtons(shownButtonGroup));
        Subscribe(backPressed, GoBack);
    }

    private static ButtonGroup GetButtonGroupFromGameState(GameStateId state)
    {
        if (GameStateButtonGroupMapping.TryGetValue(state, out var group))
            return group;
        ErrorTracking.RecordException(
            "UnknownButtonGroupForGameState", $"State not defined for bottom left controller for {state}");
        return ButtonGroup.Hidden;
    }

    private ButtonGroup GetButtonGroupFromCityAction(CityActionState mode)
    {
        // Checked first, so that it wins over both lists below.
        if (mode == CityActionState.HIDDEN)
            return ButtonGroup.Hidden;
        // The groups are flags, so a mode in both lists gives 256 | 32 = 288 and matches buttons
        // of either group. A mode in neither gives 0 and falls back to the game state.
        var group = (CityDisplayConstants.ValidFlatViewDisplayStates.Contains(mode) ? ButtonGroup.FlatView : 0)
            | (ExitModeCityActionStates.Contains(mode) ? ButtonGroup.ExitMode : 0);
        return group != 0 ? group : GetButtonGroupFromGameState(GameState);
    }

    private void UpdateView(ButtonGroup group)
    {
        if (group == ButtonGroup.Hidden)
        {
            Hide();
        }
        else if (group != ButtonGroup.Unknown)
        {
            shownButtonGroup = group;
            // Buttons are updated before Show, which checks whether any of them is active.
            UpdateButtons(group);
            Show();
        }
    }

    private void UpdateButtons(ButtonGroup group) => Array.ForEach(navigationButtons, button => button.UpdateVisibility(group));

    private void UpdateMembers()
    {
        // Tests ActiveSelf, since buttons inside an inactive container are never active in the
        // hierarchy and the container could not come back.
        buttonContainer.SetActive(isShown && Array.Exists(navigationButtons, button => button.Node.ActiveSelf));
        // Comes last, because the width of the row depends on which buttons are active.
        expandableButtonContainer.UpdateMembers();
    }

    private void GoBack()
    {
        // The order is the priority if several are visible. Buttons that are not wired are null
        // and are skipped.
        NavigationButton?[] backButtonPriority = [backToWorldMapButton, backToCityButton, exitModeButton];
        // Tests the whole hierarchy here, so that a button in a hidden container cannot be
        // pressed.
        if (Array.Find(backButtonPriority, button => button?.Node.IsActiveInHierarchy == true) is { } back)
            back.Press();
        else if (GameState == GameStateId.City && CityMode == CityActionState.DEFAULT && !gameStateMachine.IsInTransition())
            showExitGamePrompt.Execute();
    }
}
