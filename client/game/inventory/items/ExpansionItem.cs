using Tessary.Api.Records;

namespace Tessary.Client.Game.Inventory.Items;

/// <summary>An item that gives the player a piece of land.</summary>
public interface IExpansionItem : IInstantItem;

public sealed class ExpansionItem(InventoryItemVO vo, IItemConfig config) : InstantItem(vo, config), IExpansionItem
{
    public override InstantItemType InstantItemType => InstantItemType.EXPANSION;

    public override bool IsUsableFromInventory => true;
}
