namespace Tessary.Client.Game.Inventory.Window;

public sealed record DisenchantConfirmationPopupParam(IInventoryItem Item, Action? DisenchantConfirmAction);
