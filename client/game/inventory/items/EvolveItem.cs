using Tessary.Client.Core.Api.Records;

namespace Tessary.Client.Game.Inventory.Items;

public sealed class EvolveItem(InventoryItemVO vo, IItemConfig config) : InstantItem(vo, config), IEvolveItem
{
    public override InstantItemType InstantItemType => InstantItemType.EVOLVE;
}
