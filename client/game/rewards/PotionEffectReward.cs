/*
 * Carries an unlocked potion effect and hands it to the receiver's UnlockPotionEffectReward.
 */
using Tessary.Client.Game.Spire.Cauldron;

namespace Tessary.Client.Game.Rewards;

public sealed record PotionEffectReward(IPotionEffect PotionEffect) : AbstractReward
{
    public override void ApplyOn(IRewardReceiver rewardReceiver) => rewardReceiver.UnlockPotionEffectReward(PotionEffect);
}
