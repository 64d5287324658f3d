/*
 * Represents a kit whose reward is still to be chosen. It builds on InventoryItem and not on
 * InstantItem, so it has no instant type or sort order, and ApplyOn sends it to a handler method
 * of its own.
 */
using Tessary.Api.Records;
using Tessary.Client.Game.Rewards.Kits;

namespace Tessary.Client.Game.Inventory.Items;

/// <summary>An item that lets the player choose one of several rewards.</summary>
public interface IRewardSelectionKitItem : IInventoryItem
{
    IRewardSelectionKitConfig ItemConfig { get; }

    int ChapterIndex { get; }
}

public sealed class RewardSelectionKitItem(InventoryItemVO vo, IRewardSelectionKitConfig config, int chapter)
    : InventoryItem(vo), IRewardSelectionKitItem
{
    public IRewardSelectionKitConfig ItemConfig => config;

    public int ChapterIndex => chapter;

    public override Rarity Rarity => config.Rarity;

    public override int SpellFragments => config.SpellFragments;

    public override void ApplyOn(IItemHandler handler) => handler.HandleRewardSelectionKitItem(this);
}
