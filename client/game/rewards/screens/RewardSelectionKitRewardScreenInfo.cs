/*
 * Supplies the reward window's contents after a selection kit has been opened, pairing fixed tome
 * texts with the caller's rewards.
 */
namespace Tessary.Client.Game.Rewards.Screens;

public sealed class RewardSelectionKitRewardScreenInfo(IReadOnlyList<IReward> rewards) : RewardScreenInfo(rewards)
{
    public override string? CustomTitle => this._("RSK|Tome Reward");

    public override string? CustomHeadline => this._("Congratulations!");

    public override string GetRewardText() => this._("RSK|The magic tome has revealed this special reward.");
}
