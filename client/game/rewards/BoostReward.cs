/*
 * Carries a resource's boost before and after the change, and passes both to the receiver.
 */
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Rewards;

public sealed record BoostReward(ResourceType Resource, float OldValue, float NewValue) : AbstractReward
{
    public override void ApplyOn(IRewardReceiver rewardReceiver) =>
        rewardReceiver.ReceiveResourceBoost(Resource, OldValue, NewValue);
}
