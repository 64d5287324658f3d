/*
 * Carries a chest's reward pool; the receiver gets the pool without the ChestId.
 */
namespace Tessary.Client.Game.Rewards;

public sealed record ReceiveChestReward(IWeightedReward Reward, string ChestId) : AbstractReward
{
    public override void ApplyOn(IRewardReceiver rewardReceiver) => rewardReceiver.ReceiveWeightedReward(Reward);
}
