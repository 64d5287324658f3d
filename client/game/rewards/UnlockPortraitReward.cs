/*
 * Hands a portrait's config to the receiver, which unlocks that portrait for use.
 */
using Tessary.Client.Game.Social.Portraits;

namespace Tessary.Client.Game.Rewards;

public sealed record UnlockPortraitReward(IPortraitConfig Portrait) : AbstractReward
{
    public override void ApplyOn(IRewardReceiver rewardReceiver) => rewardReceiver.UnlockPortrait(Portrait);
}
