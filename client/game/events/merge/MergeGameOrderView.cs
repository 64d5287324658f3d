/*
 * Redraws the whole slot from a MergeEventOrder when MergeGameOrderMediator calls UpdateUI, at the
 * start and after each order update. The order's state decides which portrait, buttons and
 * conditions are visible and whether the countdown runs. Completing, declining and skipping end in
 * signals that MergeGameMediator handles, and MergeGameAnimator fades the slot out and in around a
 * completed order. SetSlotId has to come before a skip, because the skip signal carries the slot's
 * index.
 */
using Tessary.Client.Engine.Ui.Buttons;
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Dialogs.Popups;
using Tessary.Client.Game.Events.Chests;
using Tessary.Client.Game.Shop.Premium;
using static Tessary.Client.Game.Events.Merge.MergeLocalizationProvider.EntryType;

namespace Tessary.Client.Game.Events.Merge;

/// <summary>A slot that shows one customer's order or, between two orders, the time until the next one.</summary>
public sealed class MergeGameOrderView : SceneObjectWithSignalSubscriber
{
    private const float ANIMATION_DURATION = 1, LastSeconds = 10;

    [Wired] private readonly MergeGamePortraitView portraitView = null!;
    [Wired] private readonly Node conditionsContainer = null!, coolDownInfo = null!, paybackLabel = null!;
    [Wired] private readonly List<MergeGameOrderConditionView> conditionViews = [];
    [Wired] private readonly ButtonComponent completeButton = null!, skipTimerButton = null!;
    [Wired] private readonly SimpleButtonComponent deleteButton = null!;
    [Wired] private readonly CanvasGroup completableGroup = null!, cooldownGroup = null!, mainCanvasGroup = null!;
    [Wired] private readonly Text coolDownInfoText = null!;

    [Inject] private readonly IChestConditionsModelDataProvider conditions = null!;
    [Inject] private readonly IOrderFulfillmentDataProvider fulfillment = null!;
    [Inject] private readonly IPremiumCostsCalculator premiumCostsCalculator = null!;
    [Inject] private readonly IPremiumHandler premium = null!;
    [Inject] private readonly IMergeLocalizationProvider texts = null!;
    [Inject] private readonly OpenDialogCommand openDialog = null!;
    [Inject] private readonly RequestMergeEventOverviewCommand requestOverview = null!;
    [Inject] private readonly MergeGameCompleteOrderSignal.Trigger complete = null!;
    [Inject] private readonly MergeGameDeclineOrderSignal.Trigger decline = null!;
    [Inject] private readonly MergeGameSkipOrderTimerSignal.Trigger skip = null!;

    private readonly CountDownTimer timer = new();
    private string currentOrderChestId = "";
    private int slotId;

    public void SetSlotId(int id) => slotId = id;

    public bool IsSameOffer(string chestId) => currentOrderChestId == chestId;

    public void UpdateUI(MergeEventOrder order)
    {
        currentOrderChestId = order.ChestId;
        var isCooldown = order.State == OrderState.COOLDOWN;
        var isCompletable = order.State == OrderState.COMPLETABLE;
        // An UNKNOWN order is neither cooling down nor offered, so it gets a portrait but no
        // buttons or conditions. An OPEN order is offered but not completable, so it can only be
        // declined.
        var isOffered = isCompletable || order.State == OrderState.OPEN;
        if (isCooldown)
            portraitView.SetupCooldown();
        else
            portraitView.Setup(order);
        if (isOffered)
            paybackLabel.SetActive(true);
        Set(completeButton, isCompletable, () => complete.Fire(order.ChestId));
        Set(deleteButton, isOffered, () => OnDeleteOrderButtonClicked(order.ChestId, isCompletable));
        // Time and price are passed as functions, so that they can be worked out at the purchase
        // and not when the slot was drawn.
        Set(skipTimerButton, isCooldown, () => premium.Spend(
            () => order.RemainingTime.GetRemainingWholeSeconds(), premiumCostsCalculator.GetMergeGameSkipOrderCosts,
            () => skip.Fire(slotId)));
        cooldownGroup.Node.SetActive(isCooldown);
        coolDownInfo.SetActive(isCooldown);
        conditionsContainer.SetActive(isOffered);
        UpdateConditions(isOffered ? conditions.GetMergeableConditionsFromOrder(order.ChestId) : []);
        ShowCompletable(isCompletable);
        SetupCooldownTimer(isCooldown ? order.RemainingTime : null);
    }

    /// <summary>Fades out the order after the customer has been served.</summary>
    public void HideAnimated(float duration) => Fade(1, 0, duration);

    public void ShowAnimated() => Fade(0, 1, ANIMATION_DURATION);

    protected override void OnDestroy()
    {
        // The timer's callback writes to this slot's texts, so it must not outlive them.
        timer.Stop();
        base.OnDestroy();
    }

    /// <summary>
    /// Replaces the click handler on each update, so that a click acts on the slot's present order
    /// and not on an earlier one.
    /// </summary>
    private static void Set(SimpleButtonComponent button, bool isShown, Action onClick)
    {
        button.Node.SetActive(isShown);
        button.OverwriteOnClickListener(onClick);
    }

    /// <summary>
    /// Ends a running fade first, so that two tweens do not pull at the same alpha. A duration of 0
    /// jumps straight to the final value.
    /// </summary>
    private void Fade(float from, float to, float duration)
    {
        mainCanvasGroup.KillTweens();
        mainCanvasGroup.Alpha = duration > 0 ? from : to;
        if (duration > 0)
            mainCanvasGroup.TweenAlpha(to, duration);
    }

    private void ShowCompletable(bool isCompletable)
    {
        // Read before SetActive changes it. Only a switch from hidden to shown fades in; a second
        // COMPLETABLE update leaves the alpha alone, so the group does not flicker.
        var wasShown = completableGroup.Node.ActiveSelf;
        completableGroup.Node.SetActive(isCompletable);
        if (!isCompletable || wasShown)
            return;
        completableGroup.KillTweens();
        completableGroup.Alpha = 0;
        completableGroup.TweenAlpha(1, ANIMATION_DURATION);
    }

    /// <summary>
    /// Fills the views from the front and hides the rest: with three views and two conditions,
    /// indexes 0 and 1 are shown and 2 is hidden. An empty list hides them all.
    /// </summary>
    private void UpdateConditions(List<ChestMergeableCondition> wanted)
    {
        foreach (var (index, view) in conditionViews.Index())
        {
            if (index < wanted.Count)
                view.Show(wanted[index], fulfillment.IsPartOfOrderFulfilledOnBoard(wanted, index));
            else
                view.Hide();
        }
    }

    private void SetupCooldownTimer(RemainingTime? remaining)
    {
        if (remaining is null)
        {
            // An earlier cooldown must not go on writing its time and price into a slot that now
            // holds an order.
            timer.Stop();
            return;
        }

        // The update callback can only deactivate the button, so each cooldown has to begin with
        // an active one.
        skipTimerButton.ActivateButton();
        timer.Start(remaining, UpdateRemainingTimeAndCostText, requestOverview.Execute);
    }

    private void UpdateRemainingTimeAndCostText(double remaining)
    {
        coolDownInfoText.Text = $"{this._("New order in:")}\n{TimeFormatting.GetRunningTimeDisplay(remaining)}";
        // The price uses whole seconds, but the lock below uses the exact time: 10.4 is priced as
        // 10 seconds, yet the button stays usable until 10 is reached, unless the price is 0.
        var premiumCosts = premiumCostsCalculator.GetMergeGameSkipOrderCosts((int)Math.Round(remaining));
        skipTimerButton.SetText(premiumCosts.AsFormattedPremiumAmount());
        if (remaining <= LastSeconds || premiumCosts == 0)
            skipTimerButton.DeactivateButton();
    }

    private void OnDeleteOrderButtonClicked(string chestId, bool isCompletable)
    {
        // An order with missing pieces is declined at once, while one that is ready to hand in
        // needs a confirmation. The popup keeps the chest id from the click, even if the slot
        // changes in the meantime.
        if (!isCompletable)
        {
            decline.Fire(chestId);
            return;
        }

        var question = new ConfirmationPopupParam(
            texts.GetLocalizedText(DeclineOffer_Headline), texts.GetLocalizedText(DeclineOffer_Body))
        {
            CancelText = this._("Cancel"),
            ConfirmText = this._("Remove order"),
            OnConfirm = () => decline.Fire(chestId),
        };
        openDialog.Execute(DialogConstants.ConfirmationPopup, question);
    }
}
