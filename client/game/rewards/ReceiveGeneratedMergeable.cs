/*
 * Carries a mergeable's id and an amount, and passes both to the receiver.
 */
namespace Tessary.Client.Game.Rewards;

public sealed record ReceiveGeneratedMergeable(int Amount, string MergeableId) : AbstractReward
{
    public override void ApplyOn(IRewardReceiver rewardReceiver) => rewardReceiver.ReceiveGeneratedMergeable(MergeableId, Amount);
}
