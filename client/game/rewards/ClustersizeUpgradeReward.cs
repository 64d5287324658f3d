/*
 * Passes the receiver the increase in cluster size, not the resulting size.
 */
namespace Tessary.Client.Game.Rewards;

public sealed record ClustersizeUpgradeReward(int SizeIncrease) : AbstractReward
{
    public override void ApplyOn(IRewardReceiver rewardReceiver) => rewardReceiver.UpgradeClusterSizeBy(SizeIncrease);
}
