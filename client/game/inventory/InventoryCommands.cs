namespace Tessary.Client.Game.Inventory;

public sealed class LoadInventoryCommand : Command;
