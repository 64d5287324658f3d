namespace Tessary.World.Features;

partial class City
{
    public List<InventoryItem> Inventory { get; set; } = [];

    public int LastInventoryItemId { get; set; }
}
