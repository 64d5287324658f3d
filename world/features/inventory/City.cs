namespace Tessary.World.Features;

partial class City
{
    public List<InventoryItem> Inventory { get; set; } = [];

    public int LastInventoryItemId { get; set; }

    /// <summary>When the client last loaded the inventory.</summary>
    public long InventorySeen { get; set; }
}
