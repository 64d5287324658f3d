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
/// An item that takes effect when it is used. Usable ones sort first, then by kind, the rarer and the stronger first.
/// </summary>
public interface IInstantItem : IInventoryItem, IComparable<IInstantItem>
{
    IItemConfig ItemConfig { get; }

    InstantItemType InstantItemType { get; }

    /// <summary>Items that cannot be used from the inventory are used in the window of their target, such as a timer.</summary>
    bool IsUsableFromInventory { get; }

    string NotUsableFromInventoryText { get; }

    string FormattedBenefit();

    string GetSubtitle(IRarityDefinition rarityDefinition);
}
