/*
 * Carries no data; applying it just calls ReceiveDailyReRollReward.
 */
namespace Tessary.Client.Game.Rewards;

public sealed record ReceiveDailyExclusiveReRollReward : AbstractReward
{
    public override void ApplyOn(IRewardReceiver rewardReceiver) => rewardReceiver.ReceiveDailyReRollReward();
}
