/*
 * Adds the text for claiming Royal Pass rewards to the shared Royal Pass title, headline and
 * portrait.
 */
namespace Tessary.Client.Game.Rewards.Screens;

public sealed class RoyalPassClaimAllRewardScreenInfo(IReadOnlyList<IReward> rewards) : RoyalPassRewardScreenInfoBase(rewards)
{
    public override string GetRewardText() => this._("ROYALPASS|You just claimed the following rewards!");
}
