/*
 * Supplies the reward window's contents for a claimed season pass Daily Chest, with fixed texts
 * and the default mentor's portrait.
 */
namespace Tessary.Client.Game.Rewards.Screens;

public sealed class SeasonPassDailyRewardChestScreenInfo(IReadOnlyList<IReward> rewards) : RewardScreenInfo(rewards)
{
    public override string? CustomTitle => this._("Rewards");

    public override string? CustomHeadline => this._("SEASON_PASS|Daily Chest unlocked!");

    public override string GetRewardText() => this._("SEASON_PASS|You just claimed the following rewards!");
}
