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

/// <summary>An item with an immediate effect, such as giving resources or shortening a countdown.</summary>
public interface IInstantItem : IInventoryItem, IComparable<IInstantItem>
{
    IItemConfig ItemConfig { get; }

    InstantItemType InstantItemType { get; }

    bool IsUsableFromInventory { get; }

    string NotUsableFromInventoryText { get; }

    string FormattedBenefit();

    string GetSubtitle(IRarityDefinition rarityDefinition);
}
