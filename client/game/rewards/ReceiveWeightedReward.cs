/*
 * Carries a reward pool and hands it to ReceiveWeightedReward, as ReceiveChestReward does.
 */
namespace Tessary.Client.Game.Rewards;

public sealed record ReceiveWeightedReward(IWeightedReward Reward) : AbstractReward
{
    public override void ApplyOn(IRewardReceiver rewardReceiver) => rewardReceiver.ReceiveWeightedReward(Reward);
}
