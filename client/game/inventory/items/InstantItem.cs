/*
 * Joins the player's inventory record with the shared item config and leaves the kind, usability
 * and strength to subclasses. CompareTo combines these three with the rarity to sort item lists.
 */
using Tessary.Api.Records;

namespace Tessary.Client.Game.Inventory.Items;

public abstract class InstantItem(InventoryItemVO vo, IItemConfig config) : InventoryItem(vo), IInstantItem
{
    public IItemConfig ItemConfig => config;

    public abstract InstantItemType InstantItemType { get; }

    public virtual bool IsUsableFromInventory => false;

    public virtual string NotUsableFromInventoryText => this._("MOBILE_145|You can't use this from the inventory");

    public override Rarity Rarity => config.Rarity;

    public override int SpellFragments => config.SpellFragments;

    /// <summary>The strength of the effect. Among items of the same kind and rarity, stronger items are listed first.</summary>
    protected virtual double Strength => 0;

    public string FormattedBenefit() => config.FormattedBenefit;

    public string GetSubtitle(IRarityDefinition rarityDefinition) =>
        this._("INVENTORY_ITEMS|%s Instant", this._(rarityDefinition.TranslationKey));

    public override void ApplyOn(IItemHandler handler) => handler.HandleInstantItem(this);

    /// <summary>
    /// Usable items come first, then lower InstantItemType values, then higher rarity, then greater
    /// Strength. The operands are swapped wherever the larger value must lead: for a usable item
    /// against an unusable one, false.CompareTo(true) is negative, so the usable one is listed
    /// first.
    /// </summary>
    public int CompareTo(IInstantItem? other)
    {
        if (other is null)
            return 1;
        var order = other.IsUsableFromInventory.CompareTo(IsUsableFromInventory);
        if (order == 0)
            order = InstantItemType.CompareTo(other.InstantItemType);
        if (order == 0)
            order = other.Rarity.CompareTo(Rarity);
        return order == 0 && other is InstantItem item ? item.Strength.CompareTo(Strength) : order;
    }
}
