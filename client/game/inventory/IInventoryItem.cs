namespace Tessary.Client.Game.Inventory;

public interface IInventoryItem
{
    int Id { get; }

    int Amount { get; }
}
