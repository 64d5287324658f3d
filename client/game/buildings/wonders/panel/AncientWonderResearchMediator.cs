/*
 * Shows the research progress of one wonder, the player's own or another's, with the buttons to
 * spend or buy knowledge points for it. The parent sets AncientWonderEntityConfig, then calls
 * SetAWData and UpdateUI; later phases come in through UpdateWithPhase. UpdateUI draws the bar and
 * either hides the spend buttons or leaves them to UpdateButtons. Clicks run commands and play an
 * animation, but do not change the phase here. While delayedRefresh is set, UpdateButtons returns
 * at once, so the buttons keep their state until RefreshLater runs.
 */
using Tessary.Api.Records;
using Tessary.Client.Core.Frame.Lifecycle;
using Tessary.Client.Engine.Ui.Buttons;
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Progress;
using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Buildings.Entities;
using Tessary.Client.Game.Fellowships;
using Tessary.Client.Game.Inventory;
using Tessary.Client.Game.Research.Knowledge;
using Tessary.Client.Game.Resources;
using Tessary.Client.Game.Shop.Premium;
using Tessary.Client.Game.Social.Players;

namespace Tessary.Client.Game.Buildings.Wonders.Panel;

/// <summary>
/// Lets the player give knowledge points to a wonder. After the player has spent the last point, the buttons that cost diamonds
/// appear with a delay, to prevent clicks by mistake.
/// </summary>
public sealed class AncientWonderResearchMediator : SceneObjectWithSignalSubscriber
{
    /// <summary>
    /// The cap of 10 points applies to one purchase for another player's wonder. For an own wonder,
    /// all missing points can be bought at once.
    /// </summary>
    private const int ONE_KP = 1, MAX_KP_TO_BUY_FOR_OTHER_PLAYER = 10;
    private const float PREMIUM_BUTTON_UPDATE_DELAY = 1.5f;

    [Wired] private readonly ProgressBar progressBar = null!;
    [Wired]
    private readonly ButtonComponent spendOneKpButton = null!, spendMaxKpButton = null!, spendOneKpPremiumButton = null!,
        spendMaxKpPremiumButton = null!, spendFspFreeKpButton = null!, openAwKpPopupButton = null!;
    [Wired] private readonly AncientWonderAvailableRunesMediator ancientWonderAvailableRunesMediator = null!;
    [Wired] private readonly AncientWonderSpendRuneShardMediator ancientWonderSpendRuneShardMediator = null!;
    [Wired] private readonly AncientWonderContributorsListMediator ancientWonderContributorsListMediator = null!;
    [Wired] private readonly Node researchedTextContainer = null!, researchedEffect = null!;
    [Wired] private readonly Animator spendKpAnimator = null!;
    [Wired] private readonly Text singleKpPremiumButtonPriceText = null!, maxKpPremiumButtonPriceText = null!;
    [Wired] private readonly Text limitReachedText = null!;

    [Inject] private readonly IAncientWondersDataProvider wonders = null!;
    [Inject] private readonly IResourceModelDataProvider resources = null!;
    [Inject] private readonly IFellowshipProgressionDataProvider fellowshipProgression = null!;
    [Inject] private readonly IOwnGuildDataProvider ownFellowship = null!;
    [Inject] private readonly IInventoryDataProvider inventory = null!;
    [Inject] private readonly IPremiumHandler premiumHandler = null!;
    [Inject] private readonly IPremiumCostsCalculator premiumCosts = null!;
    [Inject] private readonly IOwnPlayerModelDataProvider player = null!;
    [Inject] private readonly IAwPushingLimitationDataProvider limitation = null!;
    [Inject] private readonly IAWHelpModelDataProvider help = null!;
    [Inject] private readonly SpendKpOnAncientWonderCommand spendKp = null!;
    [Inject] private readonly SpendFspFreeKpOnAncientWonderCommand spendFreeKp = null!;
    [Inject] private readonly PurchaseInstantKPForAWCommand purchaseKp = null!;
    [Inject] private readonly RequestAncientWonderPhasesCommand requestPhases = null!;
    [Inject] private readonly OpenDialogCommand openDialog = null!;

    private ICityEntity? ancientWonderEntity;
    private IResearchPhase? researchPhase;
    /// <summary>
    /// The id of the wonder's owner, not of the player who spends. The comparison with player.Id
    /// separates own wonders from helped ones.
    /// </summary>
    private int playerId;
    /// <summary>
    /// The first lets the first button update show the premium buttons without delay. The second is
    /// set when phases are requested by signal, and permits one reset of the bar.
    /// </summary>
    private bool isInitialUpdate = true, wasRefused;
    /// <summary>
    /// Not null while a delayed button update is waiting. It locks UpdateButtons, so it must be
    /// cleared before the buttons can change again.
    /// </summary>
    private Routine? delayedRefresh;

    public ICityEntityConfig? AncientWonderEntityConfig { get; set; }

    private bool IsOwnWonder => playerId == player.Id;

    private int KnowledgePoints => resources.GetResourceByType(ResourceType.KNOWLEDGE_POINTS);

    /// <summary>
    /// Null means that no limit applies, which is so for own wonders and for a helped player
    /// without a limit.
    /// </summary>
    private int? Limit => IsOwnWonder ? null : help.GetCurrentPlayer()?.SpendingLimit;

    /// <summary>
    /// A missing limit counts as int.MaxValue. If 40 points can be invested, a limit of 25 gives
    /// 25, and no limit gives 40.
    /// </summary>
    private int MaximumToSpend => Math.Min(wonders.CalculateMaxKpToInvest(researchPhase), Limit ?? int.MaxValue);

    /// <summary>
    /// Needs a research phase. With 30 points missing, an own wonder gives 30, while another
    /// player's gives Min(10, 30) = 10 before the cap by credits; with 4 missing, that is 4.
    /// </summary>
    private int MaximumToBuy => IsOwnWonder
        ? researchPhase!.MissingKnowledgePoints
        : limitation.CapKpAmountByCredits(Math.Min(MAX_KP_TO_BUY_FOR_OTHER_PLAYER, researchPhase!.MissingKnowledgePoints));

    /// <summary>
    /// AncientWonderEntityConfig must be set before this call. The method stores the data, updates
    /// the two rune shard views and requests fresh phases; the caller must run UpdateUI to draw the
    /// rest.
    /// </summary>
    public void SetAWData(ICityEntity entity, IResearchPhase phase, int receivingPlayerId)
    {
        ancientWonderEntity = entity;
        researchPhase = phase;
        ErrorTracking.Log(
            $"Assigned phase of type {phase.GetType().Name} to AW {AncientWonderEntityConfig?.BaseEntityName ?? "NULL"}");
        playerId = receivingPlayerId;
        ancientWonderSpendRuneShardMediator.UpdateData(playerId, phase, AncientWonderEntityConfig!);
        ancientWonderAvailableRunesMediator.UpdateShardType(phase.ShardResourceType);
        RequestPhases();
    }

    /// <summary>Updates the view. Returns false if the wonder is no longer in its research phase.</summary>
    public bool UpdateWithPhase(IResearchPhase? phase)
    {
        // The bar still shows the points that the server refused, and `UpdateUI` never lowers the bar.
        if (wasRefused && phase != researchPhase)
        {
            // Only a different phase object resets the bar, so the old phase passed again keeps
            // the flag for the next one. With the bar at 120 and a new phase at 100, UpdateUI then
            // raises it from 0 to 100.
            progressBar.Value = 0;
            wasRefused = false;
        }

        researchPhase = phase;
        ancientWonderSpendRuneShardMediator.UpdateData(playerId, phase, AncientWonderEntityConfig!);
        return phase is not null && UpdateUI();
    }

    public bool IsEntityValid(string baseName) => AncientWonderEntityConfig?.BaseEntityName == baseName;

    public void RequestPhases() => requestPhases.Execute(playerId);

    /// <summary>If there is no research to show, records an error and returns false.</summary>
    public bool UpdateUI()
    {
        if (researchPhase is null)
        {
            ErrorTracking.RecordException(
                "AWResearchMediatorAWHasNoResearchPhase",
                $"Phase of {AncientWonderEntityConfig?.BaseEntityName ?? "NULL"} is not research ({(IsOwnWonder ? "own" : "other player's")}).");
            return false;
        }

        // Never lowers the bar. The server's answer may not include the latest points yet, and the bar would jump back and forth.
        progressBar.MaxValue = researchPhase.RequiredKnowledgePoints;
        // A bar at 120 stays there for a phase with 100 invested points and moves to 130 for one
        // with 130.
        progressBar.Value = Math.Max(progressBar.Value, researchPhase.InvestedKnowledgePoints);
        var isResearched = researchPhase.PhaseStatus == PhaseStatus.Complete;
        // A null limit is not equal to 0, so a wonder without a limit is not blocked. Completed
        // research shows its completion instead of the limit notice.
        var isBlocked = !isResearched && Limit == 0;
        researchedTextContainer.SetActive(isResearched);
        researchedEffect.SetActive(isResearched);
        limitReachedText.Node.SetActive(isBlocked);
        // A limit of 0 can only come from the current helped player, so that player exists here.
        if (isBlocked)
            limitReachedText.Text = this._("%s already received a lot of help.", help.GetCurrentPlayer()!.GetCurrentPlayerName())
                + "\n" + this._("Please come back again another time!");
        openAwKpPopupButton.Node.SetActive(!isResearched && !isBlocked);
        if (isResearched || isBlocked)
            HideSpendButtons();
        else
            UpdateButtons(forcePremiumButtonsActive: false);
        ancientWonderContributorsListMediator.UpdateView(researchPhase);
        return true;
    }

    protected override void OnStart()
    {
        spendOneKpButton.SetText($"{ONE_KP}");
        spendOneKpPremiumButton.SetText($"{ONE_KP}");
        spendOneKpButton.AddOnClickListener(() => Spend(ONE_KP));
        // The amount is worked out at the click and not when the label was drawn, so points or
        // limits that changed in between are taken into account.
        spendMaxKpButton.AddOnClickListener(() => Spend(MaximumToSpend));
        spendOneKpPremiumButton.AddOnClickListener(() => Buy(ONE_KP));
        spendMaxKpPremiumButton.AddOnClickListener(() => Buy(MaximumToBuy));
        spendFspFreeKpButton.AddOnClickListener(() =>
        {
            if (researchPhase is null)
                return;
            spendFreeKp.Execute(AncientWonderEntityConfig!, playerId, researchPhase);
            PlaySpendAnimation();
        });
        openAwKpPopupButton.AddOnClickListener(() => openDialog.Execute(DialogConstants.SpendAwKp, ancientWonderEntity!));
    }

    [Inject]
    private void Initialize(
        RequestPhasesSignal phasesNeeded, AppEnteredForegroundSignal enteredForeground, ResourcesUpdateSignal resourcesUpdated,
        InventoryUpdatedSignal inventoryUpdated)
    {
        Subscribe(phasesNeeded, () =>
        {
            // Set before the request, so that the next different phase may lower the bar.
            wasRefused = true;
            RequestPhases();
        });
        Subscribe(enteredForeground, RequestPhases);
        Subscribe(resourcesUpdated, _ => Refresh());
        Subscribe(inventoryUpdated, Refresh);
    }

    private void Refresh()
    {
        // Resource and inventory signals can arrive before a phase is set. Without this check,
        // UpdateUI would record an exception for that normal state.
        if (researchPhase is not null)
            UpdateUI();
    }

    private void HideSpendButtons()
    {
        // The button for the popup is not in this list, because UpdateUI sets its visibility
        // itself.
        foreach (var button in (ButtonComponent[])[
            spendOneKpButton, spendMaxKpButton, spendOneKpPremiumButton, spendMaxKpPremiumButton, spendFspFreeKpButton])
            button.Node.SetActive(false);
        ancientWonderSpendRuneShardMediator.DeactivateButton();
    }

    private void UpdateButtons(bool forcePremiumButtonsActive)
    {
        // Without this return, an update during the wait could start a second routine. It could
        // also remove the free points button too early: that button is already disabled by then,
        // so fspWasShown would be false.
        if (delayedRefresh is not null)
            return;
        var hasKp = KnowledgePoints > 0;
        // True when the points are gone but the premium buttons are not visible yet, except on the
        // first update or when the routine forces them. If the player opens the view with 0
        // points, it is false, and the premium buttons show at once.
        var delayPremium =
            !hasKp && !spendOneKpPremiumButton.Node.ActiveSelf && !forcePremiumButtonsActive && !isInitialUpdate;
        var freeKp = fellowshipProgression.GetAmountOfAvailableFreeKpCappedByCredits();
        // Free points are offered only if some are left, the wonder belongs to someone else, and
        // the owner is a member of the player's own fellowship.
        var showFsp = freeKp > 0 && !IsOwnWonder && ownFellowship.GetGuildMember(playerId) is not null;
        // True if the button was visible and enabled after the previous update. When the last free
        // point is spent, the button then stays for the delay, disabled, and the two maximum
        // buttons stay hidden for as long.
        var fspWasShown = spendFspFreeKpButton is { Node.ActiveSelf: true, IsButtonActive: true } && !isInitialUpdate;
        isInitialUpdate = false;

        // During the delay, the normal button stays visible but disabled. Going from 1 point to 0
        // gives hasKp false and delayPremium true, so showKp is still true; after the delay it is
        // false, and the premium button replaces the normal one.
        var showKp = hasKp || delayPremium;
        var showMaximum = !fspWasShown && !showFsp;
        Show(spendOneKpButton, showKp, hasKp);
        Show(spendMaxKpButton, showKp && showMaximum, hasKp);
        Show(spendOneKpPremiumButton, !showKp);
        Show(spendMaxKpPremiumButton, !showKp && showMaximum);
        Show(spendFspFreeKpButton, fspWasShown || showFsp, showFsp);
        openAwKpPopupButton.SetButtonActive(inventory.HasAwKpSpendingItems());
        // While the premium buttons are delayed, neither branch runs, and the labels keep their
        // last values.
        if (hasKp)
        {
            spendMaxKpButton.SetText(Math.Max(MaximumToSpend, ONE_KP).AsFormattedAmount());
        }
        else if (!delayPremium)
        {
            var price = premiumCosts.BuyInstantAwKpCosts(ONE_KP);
            var amount = Math.Max(MaximumToBuy, ONE_KP);
            singleKpPremiumButtonPriceText.Text = price.AsFormattedPremiumAmount();
            spendMaxKpPremiumButton.SetText(amount.AsFormattedAmount());
            maxKpPremiumButtonPriceText.Text = (price * amount).AsFormattedPremiumAmount();
        }

        if (showFsp)
            spendFspFreeKpButton.SetText($"{freeKp}");
        // Starts the wait if the premium buttons were held back or if the free points button
        // outlived its last point. This comes after the buttons are set, because the field blocks
        // further updates until the routine ends.
        if (delayPremium || (fspWasShown && !showFsp))
            delayedRefresh = StartRoutine(RefreshLater());
        ancientWonderSpendRuneShardMediator.SetupButton(PlaySpendAnimation);
    }

    /// <summary>
    /// If isEnabled is null, the button's enabled state stays as it is, as for the premium buttons.
    /// </summary>
    private static void Show(ButtonComponent button, bool isShown, bool? isEnabled = null)
    {
        button.Node.SetActive(isShown);
        if (isEnabled is { } enabled)
            button.SetButtonActive(enabled);
    }

    private IEnumerator RefreshLater()
    {
        yield return new WaitForSeconds(PREMIUM_BUTTON_UPDATE_DELAY);
        // Must be cleared first, because UpdateButtons does nothing while this is set.
        delayedRefresh = null;
        // The research may have been completed or the limit reached during the wait, and the spend
        // buttons must then not come back. The force flag ends the delay; without it, delayPremium
        // would be true again, and the premium buttons would not appear.
        if (researchPhase is { PhaseStatus: PhaseStatus.Progress } && Limit != 0)
            UpdateButtons(forcePremiumButtonsActive: true);
    }

    private void Spend(int amount)
    {
        // MaximumToSpend can be 0, for example at a limit of 0, and such a click sends nothing.
        if (researchPhase is null || amount < ONE_KP)
            return;
        spendKp.Execute(AncientWonderEntityConfig!, amount, playerId, researchPhase);
        PlaySpendAnimation();
    }

    /// <summary>
    /// The purchase command runs only in the callback given to the premium handler. The base name
    /// and owner are fixed at the click, while the phase is read when the callback runs, so it is
    /// checked for null there.
    /// </summary>
    private void Buy(int amount)
    {
        var baseName = AncientWonderEntityConfig!.BaseEntityName;
        var target = new AncientWonderKnowledgePointsDataVO { baseName = baseName, ownerPlayerId = playerId };
        premiumHandler.Spend(premiumCosts.BuyInstantAwKpCosts(amount), () =>
        {
            if (researchPhase is not null)
                purchaseKp.Execute(amount, target, researchPhase, baseName);
        });
    }

    private void PlaySpendAnimation() => spendKpAnimator.PlayTrigger(this, "InsertKP");
}
