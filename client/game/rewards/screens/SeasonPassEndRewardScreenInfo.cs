/*
 * Supplies the reward window's contents at the end of a season, explaining that the unclaimed
 * rewards went to the inventory.
 */
namespace Tessary.Client.Game.Rewards.Screens;

public sealed class SeasonPassEndRewardScreenInfo(IReadOnlyList<IReward> rewards) : RewardScreenInfo(rewards)
{
    public override string? CustomTitle => this._("Rewards");

    public override string? CustomHeadline => this._("SEASON_PASS|The Season has ended!");

    public override string GetRewardText() => this._("SEASON_PASS|Your unclaimed rewards are added to your inventory!");
}
