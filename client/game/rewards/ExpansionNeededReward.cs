/*
 * Passes the receiver the number of provinces that an expansion still needs.
 */
namespace Tessary.Client.Game.Rewards;

public sealed record ExpansionNeededReward(int NeededProvincesAmount) : AbstractReward
{
    public override void ApplyOn(IRewardReceiver rewardReceiver) => rewardReceiver.AddExpansionNeeded(NeededProvincesAmount);
}
