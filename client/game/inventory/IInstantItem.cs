namespace Tessary.Client.Game.Inventory;

/// <summary>An item that takes effect when it is used.</summary>
public interface IInstantItem : IInventoryItem
{
    IItemConfig ItemConfig { get; }
}
