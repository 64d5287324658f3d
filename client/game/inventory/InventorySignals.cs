namespace Tessary.Client.Game.Inventory;

/// <summary>
/// The items of one kind have changed. Reloading the inventory fires the signal once for each kind, and replaces all items.
/// </summary>
public sealed class InventoryUpdatedSignal : Signal<InventoryUpdatedSignal>;
