/*
 * Draws one grand prize and plays the animation that fits its change of state. The view remembers
 * the state it drew last: HandleState compares the new state with it to trigger an unlock or
 * collect animation, and UpdateUI then sets the animator flags and stores the new state.
 * TheaterEventGrandPrizeMediator reuses the same view for different prizes, so each update has to
 * replace what the former prize left behind.
 */
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Game.Rewards;
using Tessary.Client.Game.Rewards.Infos;
using Tessary.Client.Game.Rewards.Tooltips;

namespace Tessary.Client.Game.Events.Theater;

/// <summary>One of the grand prizes in an event's window.</summary>
public sealed class TheaterEventGrandPrizeView : Component
{
    private const float UNLOCK_ANIMATION_DELAY = 1;

    /// <summary>
    /// Indexed by ViewState, so the order has to match that of the enum.
    /// </summary>
    private static readonly AnimatorKey[] States = ["Active", "Collected", "Locked"];

    [Wired] private readonly Image prizeImage = null!;
    [Wired] private readonly Button prizeButton = null!;
    [Wired] private readonly RewardTooltip rewardTooltip = null!;
    [Wired] private readonly Text amountText = null!;
    [Wired] private readonly Text? priceText;
    [Wired] private readonly Animator? animator;

    [Inject] private readonly OpenDialogCommand openDialog = null!;

    /// <summary>
    /// Starts as ACTIVE, the first value of the enum, and the first update is compared with that.
    /// </summary>
    private ViewState currentViewState;

    public enum ViewState
    {
        /// <summary>The player can win this prize next.</summary>
        ACTIVE,
        COLLECTED,
        LOCKED,
    }

    /// <summary>Animates the change from the previous state.</summary>
    public void HandleState(ViewState state)
    {
        if ((currentViewState, state) == (ViewState.LOCKED, ViewState.ACTIVE))
            Tween.After(UNLOCK_ANIMATION_DELAY, () => animator?.SetTrigger("Unlock")).For(this);
        else if ((currentViewState, state) == (ViewState.ACTIVE, ViewState.COLLECTED))
            animator?.SetTrigger("Collect");
    }

    public void UpdateUI(Sprite? sprite, int price, ViewState state)
    {
        prizeImage.Sprite = sprite;
        priceText?.Text = price.ToString();
        // Leaving COLLECTED or entering LOCKED happens when the slot gets another prize, for
        // example as the row slides, and needs a reset. Steps forward, such as from LOCKED to
        // ACTIVE, skip it so that the triggers from HandleState can play.
        if (state != currentViewState && (currentViewState is ViewState.COLLECTED || state is ViewState.LOCKED))
        {
            foreach (var each in States)
                animator?.SetBool(each, false);
            animator?.SetTrigger("Reset");
            // Advancing by 0 makes the animator process the changed parameters now and not in the
            // next frame.
            animator?.Advance(0);
        }

        animator?.SetBool(States[(int)state], true);
        animator?.Advance(0);
        currentViewState = state;
    }

    public void UpdateRewardTooltip(IReward? reward)
    {
        rewardTooltip.Enabled = reward is not null;
        if (reward is not null)
            rewardTooltip.SetReward(reward);
    }

    public void UpdateAmount(IRewardInfo? info)
    {
        amountText.Enabled = info is not null;
        amountText.Text = info?.GetAmount().AsFormattedAmount() ?? "";
    }

    /// <summary>Sets the window that a click opens. Without one, a click shows the reward's tooltip.</summary>
    public void UpdateDialog(Dialog? window)
    {
        // Without this, the handlers of former updates would stay attached and one click would run
        // them all.
        prizeButton.RemoveAllListeners();
        prizeButton.Clicked += window is null ? rewardTooltip.ShowTooltip : () => openDialog.Execute(window);
    }
}
