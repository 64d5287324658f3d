/*
 * Carries a donation reduction and passes its amount to the receiver unchanged.
 */
namespace Tessary.Client.Game.Rewards;

public sealed record DonationReductionReward(double ReductionAmount) : AbstractReward
{
    public override void ApplyOn(IRewardReceiver rewardReceiver) => rewardReceiver.UnlockDonationReductionReward(ReductionAmount);
}
