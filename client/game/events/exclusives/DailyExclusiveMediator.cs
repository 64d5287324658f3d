/*
 * Feeds a DailyExclusiveView with the countdown of the current episode and with the reward's
 * amount, rarity banner and picture. SetupDailyExclusive starts the countdown and then calls
 * SetupReward, and it runs again whenever EpisodicRewardsUpdatedSignal fires. Subclasses can
 * change where the reward comes from.
 */
using Tessary.Client.Core.Frame.Lifecycle;
using Tessary.Client.Core.Frame.Settings;
using Tessary.Client.Game.Events.Episodes;
using Tessary.Client.Game.Inventory;
using Tessary.Client.Game.Resources;
using Tessary.Client.Game.Rewards;
using Tessary.Client.Game.Rewards.Infos;
using Tessary.Client.Game.Rewards.Tooltips;

namespace Tessary.Client.Game.Events.Exclusives;

/// <summary>Shows today's exclusive reward, which players may find in the event's chests.</summary>
public class DailyExclusiveMediator : SceneObjectWithSignalSubscriber
{
    [Wired] private readonly DailyExclusiveView dailyExclusiveView = null!;
    [Wired] private readonly RewardTooltip rewardTooltip = null!;

    [Inject] private readonly ILargeIconRewardInfoFactory rewardInfos = null!;
    [Inject] private readonly ISettings settings = null!;
    [Inject] private readonly IEpisodicEventDataProvider episodes = null!;

    [field: Inject]
    protected ICurrencyEventDataProvider CurrencyEvent { get; private set; } = null!;

    public void SetupDailyExclusive() => SetupDailyExclusive(null);

    public void SetupDailyExclusive(Action? countdownFinished)
    {
        // Without an active episode the countdown is started with 0 seconds.
        dailyExclusiveView.SetTime(episodes.GetActiveEventEpisode()?.RemainingTime ?? 0, countdownFinished);
        SetupReward();
    }

    /// <summary>
    /// The reward that SetupReward shows. An override changes the picture, amount, rarity and
    /// tooltip together.
    /// </summary>
    protected virtual IReward? GetDailyExclusiveReward() => CurrencyEvent.GetDailyExclusiveReward();

    protected void SetupReward()
    {
        // With no reward, the view and the tooltip keep what they showed before.
        if (GetDailyExclusiveReward() is not { } reward)
            return;
        var info = rewardInfos.ConvertToRewardInfo(reward);
        // An amount of 0, also used when there is no info, makes the view hide its amount text.
        dailyExclusiveView.SetRewardAmount(info?.GetAmount() ?? 0);
        dailyExclusiveView.SetRarity(settings.GetRarityDefinition(reward.RewardRarity())?.Banner);
        // A missing icon is recorded and the old picture stays, but the tooltip below is still
        // set.
        if (info?.GetIcon() is { } icon)
            dailyExclusiveView.SetImage(icon);
        else
            ErrorTracking.RecordException("NoRewardSpriteFound", $"Could not find a reward sprite for reward {reward}");
        rewardTooltip.SetReward(reward);
    }

    [Inject]
    private void Listen(
        EpisodicRewardsUpdatedSignal updated, AppEnteredForegroundSignal enteredForeground,
        ResourceRefreshCommand refreshResources)
    {
        Subscribe(updated, SetupDailyExclusive);
        // This only refreshes the resources; the reward itself is redrawn by the subscription
        // above.
        Subscribe(enteredForeground, refreshResources.Execute);
    }
}
