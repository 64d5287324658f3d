namespace Tessary.Client.Game.Inventory;

public interface IItemConfigModel
{
    IItemConfig? GetItemConfig(string itemId);
}
