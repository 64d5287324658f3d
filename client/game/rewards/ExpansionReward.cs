/*
 * Tells the receiver to add an expansion, with no further data.
 */
namespace Tessary.Client.Game.Rewards;

public sealed record ExpansionReward : AbstractReward
{
    public override void ApplyOn(IRewardReceiver rewardReceiver) => rewardReceiver.AddExpansion();
}
