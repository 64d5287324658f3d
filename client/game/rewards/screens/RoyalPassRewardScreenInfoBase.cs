/*
 * Gives Royal Pass reward windows a common title, headline and quest giver, leaving GetRewardText
 * for each subclass to implement.
 */
namespace Tessary.Client.Game.Rewards.Screens;

public abstract class RoyalPassRewardScreenInfoBase(IReadOnlyList<IReward> rewards) : RewardScreenInfo(rewards)
{
    public override string? CustomTitle => this._("Rewards");

    public override string? CustomHeadline => this._("Congratulations!");

    public override string? QuestGiverId => "humans_bard_female";
}
