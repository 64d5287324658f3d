/*
 * Carries a resource and a number of iterations, and hands itself over whole.
 */
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Rewards;

public sealed record ReceiveDailyResourceReward(Resource Resource, int Iterations) : AbstractReward
{
    public override void ApplyOn(IRewardReceiver rewardReceiver) => rewardReceiver.ReceiveDailyResource(this);
}
