/*
 * Carries KpAmount and hands it to the receiver's ReceiveResearchKpVideoAdReward.
 */
namespace Tessary.Client.Game.Rewards;

public sealed record ResearchKpVideoAdReward(int KpAmount) : AbstractReward
{
    public override void ApplyOn(IRewardReceiver rewardReceiver) => rewardReceiver.ReceiveResearchKpVideoAdReward(KpAmount);
}
