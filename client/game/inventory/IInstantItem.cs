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

    /// <summary>False if the player uses the item elsewhere, such as next to the countdown that the item shortens.</summary>
    bool IsUsableFromInventory { get; }

    string NotUsableFromInventoryText { get; }

    string FormattedBenefit();

    string GetSubtitle(IRarityDefinition rarityDefinition);
}
