using Tessary.Api.Records;

namespace Tessary.Client.Game.Inventory.Items;

/// <summary>An item that raises an evolving building by one stage.</summary>
public interface IEvolveItem : IInstantItem;

public sealed class EvolveItem(InventoryItemVO vo, IItemConfig config) : InstantItem(vo, config), IEvolveItem
{
    public override InstantItemType InstantItemType => InstantItemType.EVOLVE;
}
