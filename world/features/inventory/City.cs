using Tessary.World.Features.Inventory;

namespace Tessary.World.State;

partial class City
{
    public List<InventoryItem> Inventory { get; set; } = [];

    public int LastInventoryItemId { get; set; }
}
