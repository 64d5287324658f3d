namespace Tessary.Client.Game.Rewards;

public sealed record ReceiveGeneratedMergeable(string MergeableId, int Amount) : AbstractReward
{
    public override void ApplyOn(IRewardReceiver rewardReceiver) => rewardReceiver.ReceiveGeneratedMergeable(MergeableId, Amount);
}
