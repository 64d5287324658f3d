/*
 * Supplies the reward screen's texts for a reached challenge milestone; the rewards pass unchanged
 * to the base class, and the headline repeats the title.
 */
using Tessary.Client.Game.Rewards;
using Tessary.Client.Game.Rewards.Screens;

namespace Tessary.Client.Game.Events.Challenges;

public sealed class MilestoneRewardScreenInfo(IReadOnlyList<IReward> rewards) : RewardScreenInfo(rewards)
{
    public override string? CustomTitle => this._("CHALLENGE|Milestone reached");

    public override string? CustomHeadline => CustomTitle;

    public override string GetRewardText() => this._("CHALLENGE|You gathered enough Medals to earn this reward.");
}
