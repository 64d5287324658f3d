/*
 * Shows one spirit's choice as an empty, active or filled button, or hides it. A click only makes
 * this spirit the active one; the active-frame signal then makes each button work out its state
 * again, and the button of the active spirit opens the shared tooltip. The option signal refreshes
 * the icon and amount of a filled button. `Setup` must run first, as it supplies the index,
 * encounter and tooltip that the handlers use.
 */
using Tessary.Client.Core.Frame.Settings;
using Tessary.Client.Game.Resources;
using Tessary.Client.Game.WorldMap.Encounters;

namespace Tessary.Client.Game.Spire.Negotiation;

/// <summary>The button that shows which good the player will offer to a spirit. A click opens the list of goods.</summary>
public sealed class DiplomacySelectionButton : SceneObjectWithSignalSubscriber
{
    public enum SelectionButtonState
    {
        Empty,
        Active,
        Filled,
        Invisible,
    }

    private const int KiloThreshold = 100_000;

    [Wired] private readonly Button emptyButton = null!, activeButton = null!, filledButton = null!;
    [Wired] private readonly Image resourceImage = null!;
    [Wired] private readonly Text resourceText = null!;
    [Wired] private readonly Node background = null!;

    [Inject] private readonly IDiplomacyDataProvider diplomacy = null!;
    [Inject] private readonly ICurrentDiplomacySelectionsDataProvider selections = null!;
    [Inject] private readonly ICurrentDiplomacySelectionsManipulator manipulator = null!;
    [Inject] private readonly IResourceModelDataProvider resources = null!;
    [Inject] private readonly IResourceSpriteResolver resourceSprites = null!;
    [Inject] private readonly ISettings settings = null!;

    private int index;
    private ISpireEncounter? encounter;
    private DiplomacyOptionsTooltip tooltip = null!;
    private SelectionButtonState state;

    public void Setup(int frameIndex, ISpireEncounter spireEncounter, DiplomacyOptionsTooltip diplomacyOptionsTooltip)
    {
        index = frameIndex;
        encounter = spireEncounter;
        tooltip = diplomacyOptionsTooltip;
        // The next spirit in need of a choice is drawn as active at once, without waiting for the
        // active-frame signal. This opens no tooltip.
        ShowState(frameIndex == selections.NextFrameIndex() ? SelectionButtonState.Active : GetState());
    }

    protected override void OnWake()
    {
        foreach (var button in new[] { emptyButton, activeButton, filledButton })
            button.Clicked += () => manipulator.ActiveFrameIndex = index;
    }

    [Inject]
    private void Initialize(ActiveFrameChangedSignal activeFrameChanged, SelectedDiplomacyOptionSignal optionSelected)
    {
        Subscribe(activeFrameChanged, OnActiveFrameChanged);
        Subscribe(optionSelected, ShowSelection);
    }

    private void OnActiveFrameChanged()
    {
        // The signal can arrive before `Setup`, when there is neither an encounter nor a tooltip.
        if (encounter is null)
            return;
        // Every button redraws, including the one that was active before; only the active and
        // visible one goes on to the tooltip.
        ShowState(GetState());
        if (selections.ActiveFrameIndex != index || state == SelectionButtonState.Invisible)
            return;
        // The tooltip is closed without animation before it is shown again at this button with
        // this spirit's parameters.
        tooltip.HideTooltip(forceNonAnimated: true);
        // Checks only that the player owns enough jokers. Whether one may still be used is decided
        // by the tooltip's content.
        var hasJoker = resources.GetResourceByType(ResourceType.SPIRE_DIPLOMACY_JOKER) >= SpireConstants.JOKER_COST;
        tooltip.ShowTooltip(new(index, encounter.DiplomacyCostOptions, hasJoker), background);
    }

    /// <summary>
    /// The order of the tests sets the priority. A missing negotiation also counts as not in
    /// progress and hides the button; a spirit with a choice stays `Filled` even while it is
    /// active.
    /// </summary>
    private SelectionButtonState GetState() =>
        diplomacy.CurrentSpireDiplomacyData?.State != DiplomacyState.InProgress || diplomacy.HasFrameBeenGuessedCorrectly(index)
            ? SelectionButtonState.Invisible
            : selections.GetSelection(index) is not null ? SelectionButtonState.Filled
            : selections.ActiveFrameIndex == index ? SelectionButtonState.Active
            : SelectionButtonState.Empty;

    private void ShowState(SelectionButtonState newState)
    {
        // The state must be stored before `ShowSelection` runs, because that method draws only in
        // the `Filled` state.
        state = newState;
        emptyButton.Node.SetActive(state == SelectionButtonState.Empty);
        activeButton.Node.SetActive(state == SelectionButtonState.Active);
        filledButton.Node.SetActive(state == SelectionButtonState.Filled);
        background.SetActive(state != SelectionButtonState.Invisible);
        ShowSelection();
    }

    /// <summary>
    /// Never changes the state itself: a choice made on an `Active` button becomes visible when
    /// `ShowState` next receives `Filled`.
    /// </summary>
    private void ShowSelection()
    {
        if (state != SelectionButtonState.Filled || selections.GetSelection(index) is not { SelectedResource: var good })
            return;
        resourceImage.Sprite = resourceSprites.GetSpriteForResource(good.Type);
        resourceText.Text = good.Value.AsFormattedAmount(KiloThreshold);
        // The negative colour marks a choice that the player's stores do not cover. Without font
        // colours, the text keeps the colour it has.
        if (settings.GetFontColors() is { } colors)
            resourceText.Color = selections.HasEnoughResources(index) ? colors.Dark : colors.Negative;
    }
}
