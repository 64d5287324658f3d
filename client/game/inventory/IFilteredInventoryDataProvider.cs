using Tessary.Client.Game.Inventory.Items;

namespace Tessary.Client.Game.Inventory;

/// <summary>What the inventory shows for the text in its search field; without text, everything.</summary>
public interface IFilteredInventoryDataProvider
{
    List<ISpellItem> GetFilteredSpellItems(string searchTerm);

    /// <summary>In their own order.</summary>
    List<IInstantItem> GetFilteredInstantItems(string searchTerm);

    /// <summary>The latest chapter first.</summary>
    List<ICityEntityItem> GetFilteredCityEntityItems(string searchTerm);

    List<ICityEntityItem> GetFilteredCityEntityItems(string searchTerm, Comparison<ICityEntityItem> sortingStrategy);

    List<IRewardSelectionKitItem> GetFilteredRewardSelectionKitItems(string searchTerm);
}
