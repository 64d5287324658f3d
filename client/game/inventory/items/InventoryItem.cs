/*
 * Copies the values of an inventory record once, and lets subclasses supply rarity, fragments and
 * the handler method that ApplyOn calls.
 */
using Tessary.Api.Records;

namespace Tessary.Client.Game.Inventory.Items;

public abstract class InventoryItem(InventoryItemVO vo) : IInventoryItem
{
    public int Id { get; } = vo.id;

    /// <summary>
    /// The initializer bypasses the setter, so both clamp: -3 becomes 0 either way.
    /// </summary>
    public int Amount { get; set => field = Math.Max(0, value); } = Math.Max(0, vo.amount);

    public string Subtype { get; } = vo.subtype;

    public bool IsNew { get; } = vo.isNew;

    public virtual int ChangedAt { get; } = vo.changedAt;

    public abstract Rarity Rarity { get; }

    public abstract int SpellFragments { get; }

    public abstract void ApplyOn(IItemHandler handler);
}
