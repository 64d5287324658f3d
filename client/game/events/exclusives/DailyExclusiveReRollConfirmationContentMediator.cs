/*
 * Shows the confirmation window for exchanging the daily exclusive reward. The opener decides
 * beforehand who pays what and passes it in the parameter; UpdateUIWithData only displays this and
 * wires the confirm button, either straight to Confirm or through a payment in diamonds first. The
 * window closes on cancel, after confirming, or when the remaining time is over.
 */
using Tessary.Client.Engine.Ui.Buttons;
using Tessary.Client.Engine.Ui.Dialogs.Windows;
using Tessary.Client.Game.Events.Episodes;
using Tessary.Client.Game.Hud.Tooltips;
using Tessary.Client.Game.Resources;
using Tessary.Client.Game.Rewards.Infos;
using Tessary.Client.Game.Rewards.Tooltips;
using Tessary.Client.Game.Rewards.Views;
using Tessary.Client.Game.Shop.Premium;

namespace Tessary.Client.Game.Events.Exclusives;

/// <param name="OnConfirmAction">Exchanges today's reward for a random one. Null if the player cannot pay for it.</param>
/// <param name="PremiumCost">The price in diamonds. 0 if the player does not pay with diamonds.</param>
/// <param name="RemainingTime">The number of seconds until the exchange is no longer possible.</param>
public sealed record DailyExclusiveReRollConfirmationParam(
    int CurrentCounter, int MaxCounter, Action? OnConfirmAction, int PremiumCost, bool IsButtonActive, int RemainingTime);

/// <summary>Asks the player to confirm the exchange of today's exclusive reward for a random reward.</summary>
public sealed class DailyExclusiveReRollConfirmationContentMediator : AbstractContent<DailyExclusiveReRollConfirmationParam>
{
    [Wired] private readonly Text currentCounterText = null!, maxCounterText = null!;
    [Wired] private readonly Color normalColor = Color.Black, resourceMissingColor = Color.Parse("#b52a36");
    [Wired] private readonly AmountBenefitRewardView dailyExclusiveReward = null!;
    [Wired] private readonly ButtonComponent cancelButton = null!, confirmButton = null!;
    [Wired] private readonly RewardTooltip rewardTooltip = null!;
    [Wired] private readonly TextTooltip randomRewardTooltip = null!;

    [Inject] private readonly IAmountBenefitRewardInfoFactory rewardInfos = null!;
    [Inject] private readonly IResourceSpriteResolver resourceSprites = null!;
    [Inject] private readonly IEpisodicEventDataProvider episodes = null!;
    [Inject] private readonly IPremiumHandler premium = null!;

    private readonly CountDownTimer timeout = new();

    protected override void UpdateUIWithData(DailyExclusiveReRollConfirmationParam data)
    {
        cancelButton.OverwriteOnClickListener(Close);
        // The window must not outlast the time in which the exchange is allowed, so the end of the
        // countdown closes it.
        timeout.Start(data.RemainingTime, null, Close);
        currentCounterText.Text = data.CurrentCounter.ToString();
        // Any count below the maximum gets resourceMissingColor: 2 of 3 does, 3 of 3 gets
        // normalColor.
        currentCounterText.Color = data.CurrentCounter < data.MaxCounter ? resourceMissingColor : normalColor;
        maxCounterText.Text = data.MaxCounter.ToString();
        randomRewardTooltip.SetParam(this._("Random Reward"));
        // Both the reward and its info are needed; if either is missing, the reward view and its
        // tooltip are left as they are.
        if (episodes.GetDailyExclusiveReward() is { } reward && rewardInfos.ConvertToRewardInfo(reward) is { } info)
        {
            dailyExclusiveReward.SetReward(info, Color.White);
            rewardTooltip.SetReward(reward);
        }

        confirmButton.SetButtonActive(data.IsButtonActive);
        // A cost of 0 covers two cases: a charge pays, or the player cannot pay at all. In the
        // second case the opener passes a null action and an inactive button.
        if (data.PremiumCost < 1)
        {
            confirmButton.SetText(this._("Confirm re-roll"));
            confirmButton.OverwriteOnClickListener(() => Confirm(data));
            return;
        }

        confirmButton.SetStyle(ButtonStyleType.Blue);
        confirmButton.SetIcon(resourceSprites.GetSpriteForResource(ResourceType.PREMIUM));
        confirmButton.SetText($"{data.PremiumCost} \t {this._("EVENT|Re-roll")}");
        // Confirm is handed to Spend as a callback, so the exchange is not started here but left
        // until Spend calls back.
        confirmButton.OverwriteOnClickListener(() => premium.Spend(data.PremiumCost, () => Confirm(data)));
    }

    protected override void OnDestroy()
    {
        // A countdown that kept running would call Close on a window that is already destroyed.
        timeout.Stop();
        base.OnDestroy();
    }

    /// <summary>
    /// Runs the exchange, if there is one, and then closes the window in either case.
    /// </summary>
    private void Confirm(DailyExclusiveReRollConfirmationParam data)
    {
        data.OnConfirmAction?.Invoke();
        Close();
    }
}
