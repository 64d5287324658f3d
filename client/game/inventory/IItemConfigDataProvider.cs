namespace Tessary.Client.Game.Inventory;

public interface IItemConfigDataProvider
{
    IItemConfig? GetItemConfig(string itemId);
}
