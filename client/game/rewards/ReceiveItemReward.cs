/*
 * Carries an item and an amount, and hands itself over whole. Its rarity is the item's.
 */
using Tessary.Client.Game.Inventory;

namespace Tessary.Client.Game.Rewards;

public sealed record ReceiveItemReward(IItemConfig ItemConfig, int Amount = 0) : AbstractReward
{
    public override Rarity RewardRarity() => ItemConfig.Rarity;

    public override void ApplyOn(IRewardReceiver rewardReceiver) => rewardReceiver.ReceiveItem(this);
}
