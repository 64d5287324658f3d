/*
 * Carries an amount of fellowship experience and hands it to ReceiveFellowshipXpReward.
 */
namespace Tessary.Client.Game.Rewards;

public sealed record ReceiveFellowshipExperienceReward(int Amount) : AbstractReward
{
    public override void ApplyOn(IRewardReceiver rewardReceiver) => rewardReceiver.ReceiveFellowshipXpReward(Amount);
}
