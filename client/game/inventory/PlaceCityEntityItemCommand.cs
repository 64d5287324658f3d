namespace Tessary.Client.Game.Inventory;

/// <summary>Puts a building of the inventory on that cell.</summary>
public sealed class PlaceCityEntityItemCommand : Command<IInventoryItem, GridPosition>;
