/*
 * Supplies the reward screen with fixed texts for a reached milestone; the headline repeats the
 * title, and the rewards go to the base class.
 */
using Tessary.Client.Game.Rewards;
using Tessary.Client.Game.Rewards.Screens;

namespace Tessary.Client.Game.Quests.Milestones;

public sealed class QuestMilestoneRewardScreenInfo(IReadOnlyList<IReward> rewards) : RewardScreenInfo(rewards)
{
    public override string? CustomTitle => this._("CHALLENGE|Milestone reached");

    public override string? CustomHeadline => CustomTitle;

    public override string GetRewardText() => this._("You completed enough quests to earn this reward.");
}
