/*
 * Hands a resource type to the receiver, which unlocks its production in the portal.
 */
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Rewards;

public sealed record UnlockPortalProductionReward(ResourceType ResourceType) : AbstractReward
{
    public override void ApplyOn(IRewardReceiver rewardReceiver) => rewardReceiver.UnlockPortalProduction(ResourceType);
}
