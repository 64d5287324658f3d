/*
 * Carries the package type of a shuffle event's special reward and hands it to the receiver.
 */
using Tessary.Client.Game.Events.Shuffle;

namespace Tessary.Client.Game.Rewards;

public sealed record ReceiveShuffleEventSpecialReward(ShuffleEventSpecialPackageType PackageType) : AbstractReward
{
    public override void ApplyOn(IRewardReceiver rewardReceiver) => rewardReceiver.ReceiveShuffleEventSpecialReward(PackageType);
}
