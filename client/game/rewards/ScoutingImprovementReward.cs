/*
 * Passes the old and new scouting costs to the receiver, in that order.
 */
namespace Tessary.Client.Game.Rewards;

public sealed record ScoutingImprovementReward(int OldCosts, int NewCosts) : AbstractReward
{
    public override void ApplyOn(IRewardReceiver rewardReceiver) => rewardReceiver.ImproveScoutCostPercentage(OldCosts, NewCosts);
}
