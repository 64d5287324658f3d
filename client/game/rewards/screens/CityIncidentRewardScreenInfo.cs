/*
 * Supplies the reward window's contents for a city incident, where the title is fixed but the
 * quest giver, headline, text and rewards come from the caller.
 */
namespace Tessary.Client.Game.Rewards.Screens;

public sealed class CityIncidentRewardScreenInfo(string? questGiverId, string? questGiverName, string? headline, string rewardText, IReadOnlyList<IReward> rewards) : RewardScreenInfo(rewards)
{
    public override string? CustomTitle => this._("VIDEO_ADS|Congratulations");

    public override string? CustomHeadline => headline;

    public override string? QuestGiverName => questGiverName;

    public override string? QuestGiverId => questGiverId;

    public override string GetRewardText() => rewardText;
}
