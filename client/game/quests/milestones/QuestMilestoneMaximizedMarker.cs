/*
 * Shows a milestone with its reward, its counter and whether it has been reached. Setup switches
 * the parts together: a reached milestone gets the checkmark and one counter node, any other gets
 * only the second counter node.
 */
using Tessary.Client.Game.Rewards;
using Tessary.Client.Game.Rewards.Infos;
using Tessary.Client.Game.Rewards.Views;

namespace Tessary.Client.Game.Quests.Milestones;

public sealed class QuestMilestoneMaximizedMarker : QuestMilestoneBarElement
{
    [Wired] private readonly RewardView rewardView = null!;
    [Wired] private readonly Node checkmark = null!, reachedCounter = null!, unreachedCounter = null!;
    [Wired] private readonly List<Text> amountTexts = null!;

    public void Setup(IRewardInfo rewardInfo, IReward? reward, bool isReached, string counterText)
    {
        rewardView.SetReward(rewardInfo);
        // The reward is null if the client could not create it, and then no tooltip is set.
        if (reward is not null)
            rewardView.SetTooltip(reward);
        amountTexts.ForEach(text => text.Text = counterText);
        checkmark.SetActive(isReached);
        reachedCounter.SetActive(isReached);
        unreachedCounter.SetActive(!isReached);
    }
}
