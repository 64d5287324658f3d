namespace Tessary.Client.Game.Inventory.Crafting;

public sealed class GetCraftingDataCommand : Command;
