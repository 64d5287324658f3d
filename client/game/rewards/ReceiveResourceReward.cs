/*
 * Carries one resource and hands it, without the wrapper, to ReceiveResource.
 */
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Rewards;

public sealed record ReceiveResourceReward(Resource Resource) : AbstractReward
{
    public override void ApplyOn(IRewardReceiver rewardReceiver) => rewardReceiver.ReceiveResource(Resource);
}
