/*
 * Hands a resource type, without an amount, to the receiver, which unlocks it.
 */
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Rewards;

public sealed record UnlockResourceReward(ResourceType ResourceType) : AbstractReward
{
    public override void ApplyOn(IRewardReceiver rewardReceiver) => rewardReceiver.UnlockResource(ResourceType);
}
