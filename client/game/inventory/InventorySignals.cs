namespace Tessary.Client.Game.Inventory;

/// <summary>
/// The player's items have changed. When the inventory is reloaded, the signal is fired once for each kind of items.
/// </summary>
public sealed class InventoryUpdatedSignal : Signal<InventoryUpdatedSignal>;
