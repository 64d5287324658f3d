/*
 * Carries a building and its amount, and hands itself over whole.
 */
using Tessary.Client.Game.Inventory;

namespace Tessary.Client.Game.Rewards;

public sealed record ReceiveBuildingReward(ICityEntityConfig? BuildingConfig, int Amount) : AbstractReward
{
    /// <summary>
    /// Without a config, the rarity falls back to Basic.
    /// </summary>
    public override Rarity RewardRarity() => BuildingConfig?.Rarity ?? Rarity.Basic;

    public override void ApplyOn(IRewardReceiver rewardReceiver) => rewardReceiver.ReceiveBuilding(this);
}
