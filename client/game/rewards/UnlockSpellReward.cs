/*
 * Hands a spell to the receiver, which unlocks it; no amount is involved.
 */
using Tessary.Client.Game.Inventory.Spells;

namespace Tessary.Client.Game.Rewards;

public sealed record UnlockSpellReward(ISpell Spell) : AbstractReward
{
    public override void ApplyOn(IRewardReceiver rewardReceiver) => rewardReceiver.UnlockSpell(Spell);
}
