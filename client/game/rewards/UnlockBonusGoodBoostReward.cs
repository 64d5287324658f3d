/*
 * Hands a technology's id to the receiver to unlock a good boost.
 */
namespace Tessary.Client.Game.Rewards;

public sealed record UnlockBonusGoodBoostReward(string TechId) : AbstractReward
{
    public override void ApplyOn(IRewardReceiver rewardReceiver) => rewardReceiver.UnlockGoodBoost(TechId);
}
