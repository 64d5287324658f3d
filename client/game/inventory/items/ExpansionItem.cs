using Tessary.Client.Core.Api.Records;

namespace Tessary.Client.Game.Inventory.Items;

public sealed class ExpansionItem(InventoryItemVO vo, IItemConfig config) : InstantItem(vo, config), IExpansionItem
{
    public override InstantItemType InstantItemType => InstantItemType.EXPANSION;

    public override bool IsUsableFromInventory => true;
}
