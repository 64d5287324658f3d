namespace Tessary.Client.Game.Inventory.Window;

public enum InventorySortOrder
{
    Ascending,
    Descending,
}
