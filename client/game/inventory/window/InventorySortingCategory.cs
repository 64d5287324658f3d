namespace Tessary.Client.Game.Inventory.Window;

/// <summary>In the order of the drop-down list.</summary>
public enum InventorySortingCategory
{
    Chapter,
    Culture,
    Population,
    SpellFragments,
    New,
}
