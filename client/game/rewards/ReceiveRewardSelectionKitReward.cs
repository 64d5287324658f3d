/*
 * Carries a kit's chapter, id and amount, and passes them on as separate arguments.
 */
namespace Tessary.Client.Game.Rewards;

public sealed record ReceiveRewardSelectionKitReward(int Chapter, string Id, int Amount) : AbstractReward
{
    public override void ApplyOn(IRewardReceiver rewardReceiver) =>
        rewardReceiver.ReceiveRewardSelectionKitReward(Chapter, Id, Amount);
}
