/*
 * Fills a fixed set of wired reward views from a list of rewards, then lets them grow in one by
 * one. UpdateUIWithData sets up the views and ends with OpenPrize, which can also be called by
 * itself to replay the animation.
 */
using Tessary.Client.Engine.Ui.Dialogs.Windows;
using Tessary.Client.Game.Rewards;
using Tessary.Client.Game.Rewards.Infos;
using Tessary.Client.Game.Rewards.Views;

namespace Tessary.Client.Game.Social.Help;

/// <summary>Shows the rewards from a chest that the player got for helping neighbours.</summary>
public sealed class NHChestRewardMediator : AbstractContent<List<IReward>>
{
    private const float FirstDelay = 0.35f, NextDelay = 0.15f, Growing = 0.35f;

    [Wired] private readonly List<RewardView> rewardViews = null!;

    [Inject] private readonly ILargeIconRewardInfoFactory rewardInfos = null!;

    /// <summary>Plays the animation in which the rewards appear one after another.</summary>
    [Callable]
    public void OpenPrize()
    {
        foreach (var (index, view) in rewardViews.Index())
        {
            // Old tweens must end first, or a replay would compete with them over the scale.
            view.Node.KillTweens();
            // The view at index 2 starts after 0.35 + 2 * 0.15 = 0.65 seconds and is full size at
            // 1 second.
            view.Node.LocalScale = Vector2.Zero;
            view.Node.TweenScale(1, Growing).WithDelay(FirstDelay + index * NextDelay).WithEase(Ease.OutBack);
        }
    }

    protected override void UpdateUIWithData(List<IReward> data)
    {
        // Surplus rewards are reported and left out, as the loop runs over the views.
        if (data.Count > rewardViews.Count)
            ErrorTracking.RecordException("RewardViewCountMismatch", $"Could not display all rewards. Count: {data.Count}");
        foreach (var (index, view) in rewardViews.Index())
        {
            var info = rewardInfos.ConvertToRewardInfo(data.ElementAtOrDefault(index));
            view.Node.SetActive(info is not null);
            if (info is null)
                continue;
            view.SetReward(info);
            // Indexing is within range only because a view without info was skipped above.
            view.SetTooltip(data[index]);
        }

        OpenPrize();
    }
}
