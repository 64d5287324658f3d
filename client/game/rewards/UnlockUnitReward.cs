/*
 * Hands a unit's config to the receiver, which unlocks that unit.
 */
using Tessary.Client.Game.Army;

namespace Tessary.Client.Game.Rewards;

public sealed record UnlockUnitReward(IUnitConfig Unit) : AbstractReward
{
    public override void ApplyOn(IRewardReceiver rewardReceiver) => rewardReceiver.UnlockUnit(Unit);
}
