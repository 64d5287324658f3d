/*
 * Supplies the reward window's contents for a Daily Chest that was earned by collecting enough
 * keys, with the default mentor's portrait.
 */
namespace Tessary.Client.Game.Rewards.Screens;

public sealed class SeasonPassUnclaimedDailyChestRewardScreenInfo(IReadOnlyList<IReward> rewards) : RewardScreenInfo(rewards)
{
    public override string? CustomTitle => this._("Rewards");

    public override string? CustomHeadline => this._("Congratulations!");

    public override string GetRewardText() => this._(
        "SEASON_PASS|You have have collected enough keys to unlock the Daily Chest and earn this reward:");
}
