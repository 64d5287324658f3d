/*
 * Runs a negotiation from the choice of goods to victory or loss. UpdateAll redraws the window
 * when it has opened and whenever new data arrives, then makes the first spirit without a good
 * active. Each choice leads to TurnToNextSpirit, and once no spirit is left, a submit or premium
 * button appears. Submit sends the offers, and the reply changes the data, which leads back to
 * UpdateAll. A victory closes the window after a delay, and a loss opens the popup that sells
 * another turn.
 */
using Tessary.Client.Engine.Input;
using Tessary.Client.Engine.Ui.Buttons;
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Dialogs.Windows;
using Tessary.Client.Game.Hud.Settings;
using Tessary.Client.Game.Resources;
using Tessary.Client.Game.Resources.Infos;
using Tessary.Client.Game.Shop.Premium;
using Tessary.Client.Game.WorldMap.Encounters;

namespace Tessary.Client.Game.Spire.Negotiation;

/// <summary>The window of a negotiation. In each turn, the player offers a good to each spirit that is not pleased yet.</summary>
public sealed class DiplomacyContentMediator : AbstractContent<ISpireEncounter>, IBackHandler
{
    /// <summary>
    /// Leaving in turn 1 neither asks for confirmation nor cancels on the server; from turn 2 on it
    /// does, unless the negotiation is won.
    /// </summary>
    private const int FirstTurnWithStakes = 2;
    private const float LossDelay = 1;

    /// <summary>
    /// Cost options that are left out of the tooltip of the player's goods.
    /// </summary>
    private static readonly ResourceType[] NoGoods = [ResourceType.PREMIUM, ResourceType.MONEY, ResourceType.SUPPLIES];

    [Wired] private readonly Button closeButton = null!;
    [Wired] private readonly ButtonComponent submitButton = null!, premiumButton = null!;
    [Wired] private readonly DiplomacySelectionButton[] selectionButtons = [];
    [Wired] private readonly DiplomacyFrameMediator[] frames = [];
    [Wired] private readonly DiplomacyOptionsTooltip optionsTooltip = null!;
    [Wired] private readonly ResourceCollectionTooltip resourcesTooltip = null!;
    [Wired] private readonly Text turnsLabel = null!;
    [Wired] private readonly Node wonBanner = null!, lostBanner = null!, inputBlocker = null!;
    [Wired] private readonly float closeAfterVictoryDelay = 1.8f;

    [Inject] private readonly IDiplomacyDataProvider diplomacy = null!;
    [Inject] private readonly ICurrentDiplomacySelectionsDataProvider selections = null!;
    [Inject] private readonly ICurrentDiplomacySelectionsManipulator selectionsManipulator = null!;
    [Inject] private readonly IDiplomacyGoodsPremiumCalculator premiumCalculator = null!;
    [Inject] private readonly IPremiumHandler premiumHandler = null!;
    [Inject] private readonly IResourceModelDataProvider resources = null!;
    [Inject] private readonly ISettingsModelDataProvider settings = null!;
    [Inject] private readonly ISpireSpriteResolver sprites = null!;
    [Inject] private readonly SpireSubmitDiplomacyTurnCommand submitTurn = null!;
    [Inject] private readonly CancelDiplomacyCommand cancelDiplomacy = null!;
    [Inject] private readonly IDialogModelDataProvider dialogs = null!;
    [Inject] private readonly OpenDialogCommand openDialog = null!;
    [Inject] private readonly CloseDialogGroupCommand closeDialogGroup = null!;

    private ISpireEncounter encounter = null!;
    /// <summary>
    /// The delayed end after a victory or loss. Kept so that a newer update or a logout can stop
    /// it.
    /// </summary>
    private Routine? ending;

    private ISpireDiplomacyData? Data => diplomacy.CurrentSpireDiplomacyData;

    private bool IsReady => ParentMediator?.DialogData is { FinishedAnimating: true, IsShown: true, IsClosing: false };

    private bool IsInvestedAndNotWon => Data is { CurrentTurn: >= FirstTurnWithStakes, State: not DiplomacyState.Won };

    public override void Leave()
    {
        HideOptions();
        if (IsInvestedAndNotWon && settings.ShouldShowPopupOnDiplomacyLeaveAppear())
        {
            openDialog.Execute(DialogConstants.DiplomacyLeavePopup, closeGroup: DialogCloseGroup.SPIRE_DIPLOMACY);
            return;
        }

        // Reached only when no confirmation is due, so the cancel has to be sent here.
        if (IsInvestedAndNotWon)
            cancelDiplomacy.Execute(encounter.Index);
        selectionsManipulator.ClearSelections();
        if (Data?.State == DiplomacyState.Won)
            closeDialogGroup.Execute(DialogCloseGroup.SPIRE_ENCOUNTER);
        Close();
    }

    /// <summary>
    /// If the player has selected a spirit, undoes the selection. Otherwise returns false, and Escape acts like the close button.
    /// </summary>
    public bool GoBack()
    {
        // Nothing is undone if the active spirit is already the next open one. With goods chosen
        // for 0 and 1, the next is 2; after a tap on spirit 0, going back returns to 2.
        if (!optionsTooltip.IsOpen || selections.ActiveFrameIndex == selections.NextFrameIndex())
            return false;
        TurnToNextSpirit();
        return true;
    }

    protected override void SetupUI()
    {
        closeButton.Clicked += Leave;
        submitButton.OverwriteOnClickListener(Submit);
        premiumButton.OverwriteOnClickListener(
            () => premiumHandler.Spend(GetPremiumCost(), Submit, willQueryForResourceUpdate: true));
        submitButton.Node.SetActive(false);
        premiumButton.Node.SetActive(false);
        ShowTurns();
    }

    protected override void UpdateUIWithData(ISpireEncounter data)
    {
        encounter = data;
        ShowOwnGoods();
        var portraits = sprites.GetDiplomacyPortraits(data.Index, DiplomacyConstants.MAX_FRAME_AMOUNT);
        for (var index = 0; index < DiplomacyConstants.MAX_FRAME_AMOUNT; index++)
        {
            selectionButtons[index].Setup(index, data, optionsTooltip);
            frames[index].Setup(new DiplomacyFrameMediatorData(index, portraits[index]));
        }

        StartRoutine(UpdateOnceOpen());
    }

    [Inject]
    private void Initialize(
        DiplomacyDataChangedSignal dataChanged, SelectedDiplomacyOptionSignal optionSelected,
        DiplomacyWindowClosedSignal windowClosed,
        DialogOpenedSignal dialogOpened, DialogClosedSignal dialogClosed, ResourcesUpdateSignal resourcesUpdated,
        LogoutSignal logout)
    {
        Subscribe(dataChanged, () =>
        {
            // Data that arrives while the window is still opening needs no handling here, because
            // UpdateOnceOpen reads the newest state later.
            if (IsReady)
                UpdateAll();
        });
        Subscribe(optionSelected, TurnToNextSpirit);
        Subscribe(windowClosed, () =>
        {
            if (IsInvestedAndNotWon)
                cancelDiplomacy.Execute(encounter.Index);
        });
        Subscribe(dialogOpened, opened =>
        {
            // Another dialog on top hides the list of goods. When this window itself opens, the
            // update starts only if the encounter is known; otherwise UpdateUIWithData starts it.
            if (opened != ParentMediator?.DialogData)
                optionsTooltip.HideTooltip();
            else if (encounter is not null)
                StartRoutine(UpdateOnceOpen());
        });
        Subscribe(dialogClosed, _ =>
        {
            // While the game shuts down, other windows may close after this window has become inactive. An inactive window cannot
            // start routines.
            if (Node.IsActiveInHierarchy)
                StartRoutine(OfferGoodsAgain());
        });
        Subscribe(resourcesUpdated, _ =>
        {
            ShowOwnGoods();
            // Submit hides both buttons while its request runs. Without this check, a resource
            // update in that time would show them again and allow a second submit.
            if (submitButton.Node.ActiveSelf || premiumButton.Node.ActiveSelf)
                UpdateSubmitButtons();
        });
        // Keeps a delayed ending from opening or closing dialogs after the logout.
        Subscribe(logout, () => ending?.Stop());
    }

    private IEnumerator UpdateOnceOpen()
    {
        while (!IsReady)
            yield return null;
        UpdateAll();
    }

    // Shows the list of goods again after a popup. Waits a frame first, because some popups also close this window.
    private IEnumerator OfferGoodsAgain()
    {
        yield return null;
        // Does nothing while another dialog is still on top, or when every spirit has its good.
        if (IsReady && !selections.HasSelectedAll() && dialogs.CurrentOpenedDialog == ParentMediator?.DialogData)
            TurnToNextSpirit();
    }

    private void UpdateAll()
    {
        if (Data is not { } data)
        {
            ErrorTracking.RecordException(
                "CurrentSpireDiplomacyDataNull",
                "DiplomacyContentMediator opened although diplomacyDataProvider.CurrentSpireDiplomacyData was null");
            Close();
            return;
        }

        UpdateSubmitButtons();
        wonBanner.SetActive(data.State == DiplomacyState.Won);
        lostBanner.SetActive(data.State == DiplomacyState.Lost);
        ShowTurns();
        Array.ForEach(frames, frame => frame.ShowPortrait());
        // Several updates can arrive in the same end state; stopping the earlier routine keeps the
        // ending from running twice.
        ending?.Stop();
        if (data.State == DiplomacyState.Won)
            ending = StartRoutine(CloseAfterVictory());
        else if (data.State == DiplomacyState.Lost)
            ending = StartRoutine(OfferAnotherTurn());
        // Setting the index fires ActiveFrameChangedSignal. After a victory or loss,
        // NextFrameIndex gives -1, so no spirit is active.
        selectionsManipulator.ActiveFrameIndex = selections.NextFrameIndex();
    }

    private IEnumerator CloseAfterVictory()
    {
        // Blocks input during the banner, so that the player cannot act before the window closes.
        inputBlocker.SetActive(true);
        yield return new WaitForSeconds(closeAfterVictoryDelay);
        closeDialogGroup.Execute(DialogCloseGroup.SPIRE_ENCOUNTER);
        Close();
    }

    private IEnumerator OfferAnotherTurn()
    {
        // The close button stays off until the popup is open, so that the player cannot leave in
        // the second before the offer.
        closeButton.Interactable = false;
        HideOptions();
        selectionsManipulator.ClearSelections();
        yield return new WaitForSeconds(LossDelay);
        openDialog.Execute(DialogConstants.BuyAdditionalTurnPopup, closeGroup: DialogCloseGroup.SPIRE_DIPLOMACY);
        closeButton.Interactable = true;
    }

    private void TurnToNextSpirit()
    {
        if (Data is null)
            return;
        var next = selections.NextFrameIndex();
        selectionsManipulator.ActiveFrameIndex = next;
        // While a spirit still needs a good, the list stays in use and the submit buttons are left
        // as they are.
        if (next != DiplomacyConstants.NO_SELECTED_FRAME_INDEX)
            return;
        optionsTooltip.HideTooltip();
        UpdateSubmitButtons();
    }

    private void UpdateSubmitButtons()
    {
        // The state must be checked as well: HasSelectedAll is also true when no negotiation is in
        // progress, because NextFrameIndex then gives -1.
        var isReady = Data?.State == DiplomacyState.InProgress && selections.HasSelectedAll();
        var hasEnough = selections.HasEnoughResources();
        submitButton.Node.SetActive(isReady && hasEnough);
        premiumButton.Node.SetActive(isReady && !hasEnough);
        if (isReady && !hasEnough)
            premiumButton.SetText(GetPremiumCost().AsFormattedPremiumAmount());
    }

    private int GetPremiumCost() => premiumCalculator.GetPremiumCostForResources(selections.GetRequiredResources());

    private void Submit()
    {
        submitButton.Node.SetActive(false);
        premiumButton.Node.SetActive(false);
        // UpdateSubmitButtons is the fallback that brings the right button back if the request
        // fails.
        Attempt(() => submitTurn.Execute(encounter.Index), UpdateSubmitButtons);
    }

    private void HideOptions() => optionsTooltip.HideTooltip(forceNonAnimated: true);

    private void ShowTurns()
    {
        // The current turn counts as left: with 3 turns in total, turn 1 shows 3 and turn 3 shows
        // 1.
        if (Data is { } data)
            turnsLabel.Text = this._("SPIRE|Turns left: %d", data.TotalTurns - data.CurrentTurn + 1);
    }

    private void ShowOwnGoods()
    {
        // Resource signals can arrive before UpdateUIWithData has set the encounter.
        if (encounter is not null)
            resourcesTooltip.SetParam(resources.GetResourcesByType(encounter.DiplomacyCostOptions.Ids.Except(NoGoods)));
    }
}
