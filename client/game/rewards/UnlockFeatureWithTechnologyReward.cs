/*
 * Hands a technology to the receiver, which unlocks the feature that goes with it.
 */
using Tessary.Client.Game.Research;

namespace Tessary.Client.Game.Rewards;

public sealed record UnlockFeatureWithTechnologyReward(ITechTreeTechnology Technology) : AbstractReward
{
    public override void ApplyOn(IRewardReceiver rewardReceiver) => rewardReceiver.UnlockFeatureWithTech(Technology);
}
