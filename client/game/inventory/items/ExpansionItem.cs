using Tessary.Api.Records;

namespace Tessary.Client.Game.Inventory.Items;

/// <summary>Grants a piece of land.</summary>
public interface IExpansionItem : IInstantItem;

public sealed class ExpansionItem(InventoryItemVO vo, IItemConfig config) : InstantItem(vo, config), IExpansionItem
{
    public override InstantItemType InstantItemType => InstantItemType.EXPANSION;

    public override bool IsUsableFromInventory => true;
}
