namespace Tessary.World.Features;

partial class City
{
    public List<InventoryItem> Inventory { get; set; } = [];

    public int LastInventoryItemId { get; set; }

    /// <summary>When the player last closed the inventory.</summary>
    public long InventorySeen { get; set; }
}
