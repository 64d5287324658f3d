namespace Tessary.Client.Game.Inventory.Crafting;

public enum CraftingSlotState
{
    Available,
    Active,

    /// <summary>Crafted; the item waits to be collected.</summary>
    Ready,
    Collected,
}
