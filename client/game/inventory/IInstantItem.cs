namespace Tessary.Client.Game.Inventory;

public enum InstantItemType
{
    EXPANSION,
    KNOWLEDGE_POINTS,
    RESOURCE,
    TIME_REDUCTION,
    RESTORATION,
    EVOLVE,
    UNITS,
    UNIT_HEALING,
}

/// <summary>
/// An item with an immediate effect, such as giving resources or shortening a countdown. Items that can be used from the
/// inventory are sorted first. After that, items are sorted by kind, rarity and strength.
/// </summary>
public interface IInstantItem : IInventoryItem, IComparable<IInstantItem>
{
    IItemConfig ItemConfig { get; }

    InstantItemType InstantItemType { get; }

    /// <summary>
    /// Whether the player can use the item in the inventory. Most other items are used elsewhere, such as next to the countdown
    /// that they shorten.
    /// </summary>
    bool IsUsableFromInventory { get; }

    string NotUsableFromInventoryText { get; }

    string FormattedBenefit();

    string GetSubtitle(IRarityDefinition rarityDefinition);
}
