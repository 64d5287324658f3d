/*
 * Supplies the reward window's contents for a claimed reward of the season pass lane, with fixed
 * texts and the default portrait.
 */
namespace Tessary.Client.Game.Rewards.Screens;

public sealed class SeasonPassRewardLaneRewardScreenInfo(IReadOnlyList<IReward> rewards) : RewardScreenInfo(rewards)
{
    public override string? CustomTitle => this._("Rewards");

    public override string? CustomHeadline => this._("SEASON_PASS|Season reward unlocked!");

    public override string GetRewardText() => this._("SEASON_PASS|You just claimed the following rewards!");
}
