namespace Tessary.Client.Game.Inventory;

public interface IInventoryDataProvider
{
    List<IInstantItem> GetInstantItems();

    IInventoryItem? GetCityEntityItemForConfig(ICityEntityConfig config);
}
