namespace Tessary.Client.Game.Inventory;

/// <summary>
/// A family of items has changed. One reload of the inventory fires it once for each family, and replaces every item.
/// </summary>
public sealed class InventoryUpdatedSignal : Signal<InventoryUpdatedSignal>;
