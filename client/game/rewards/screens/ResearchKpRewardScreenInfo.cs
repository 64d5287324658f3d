/*
 * Supplies the reward window's contents for research points earned through a video ad, wrapping
 * the amount in a single reward and naming a fixed quest giver whose portrait is shown.
 */
using Tessary.Client.Game.Quests.Givers;

namespace Tessary.Client.Game.Rewards.Screens;

public sealed class ResearchKpRewardScreenInfo(int rewardedKp) : RewardScreenInfo([new ResearchKpVideoAdReward(rewardedKp)])
{
    public override string? CustomTitle => this._("VIDEO_ADS|Congratulations");

    public override string? CustomHeadline => this._("VIDEO_ADS|Your Highness,");

    public override string? QuestGiverId => CommonQuestGiverIdConstants.WONKY_WALTER;

    public override string GetRewardText() => this._("VIDEO_ADS#120|Wonderful! The research of this technology has advanced.");
}
