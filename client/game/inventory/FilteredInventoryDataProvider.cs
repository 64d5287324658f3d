using Tessary.Client.Core.Frame.Settings;
using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Buildings.Sets;
using Tessary.Client.Game.Inventory.Items;
using Tessary.Client.Game.Inventory.Window;
using Tessary.Client.Game.Resources;
using Tessary.Client.Game.Resources.Infos;

namespace Tessary.Client.Game.Inventory;

/// <summary>Finds the items that match the text in the inventory's search field. An empty text matches all items.</summary>
public interface IFilteredInventoryDataProvider
{
    List<ISpellItem> GetFilteredSpellItems(string searchTerm);

    /// <summary>Sorts the items: first those that can be used from the inventory, then by kind, rarity and strength.</summary>
    List<IInstantItem> GetFilteredInstantItems(string searchTerm);

    /// <summary>Sorted by chapter, with the latest chapter first.</summary>
    List<ICityEntityItem> GetFilteredCityEntityItems(string searchTerm);

    List<ICityEntityItem> GetFilteredCityEntityItems(string searchTerm, Comparison<ICityEntityItem> sortingStrategy);

    List<IRewardSelectionKitItem> GetFilteredRewardSelectionKitItems(string searchTerm);
}

public sealed class FilteredInventoryDataProvider(
    IInventoryDataProvider inventory, IResourceInfoDataProvider infos, IResourceInfoFactory infoFactory,
    IResourceModelDataProvider resources, ISetBuildingsDataProvider sets, ISettings settings) : IFilteredInventoryDataProvider
{
    public List<ISpellItem> GetFilteredSpellItems(string searchTerm) =>
        Filter(inventory.GetOwnedSpellItems(), searchTerm, (item, term) => Has(item.Spell.Name, term));

    // Unlike `List.Sort`, `Order` keeps equal items in their order, so that cards stay in place when an item is used up.
    public List<IInstantItem> GetFilteredInstantItems(string searchTerm) =>
        [.. Filter(inventory.GetInstantItems(), searchTerm, Matches).Order()];

    public List<ICityEntityItem> GetFilteredCityEntityItems(string searchTerm) =>
        GetFilteredCityEntityItems(searchTerm, CityEntitySortingStrategy.SortByChapter(InventorySortOrder.Descending));

    public List<ICityEntityItem> GetFilteredCityEntityItems(string searchTerm, Comparison<ICityEntityItem> sortingStrategy)
    {
        var keywords = settings.GetInventoryFilterKeys();
        var set = this._(keywords?.Set);
        var evolving = this._(keywords?.Evolving);
        var expiring = this._(keywords?.Expiring);
        var found = Filter(inventory.GetCityEntityItems(), searchTerm, (item, term) =>
            Matches(item.CityEntityConfig, term, set, evolving, expiring));
        return [.. found.Order(Comparer<ICityEntityItem>.Create(sortingStrategy))];
    }

    public List<IRewardSelectionKitItem> GetFilteredRewardSelectionKitItems(string searchTerm) =>
        Filter(inventory.GetRewardSelectionKitItems(), searchTerm, (item, term) => Has(item.ItemConfig.Name, term));

    private static bool Has(string? text, string term) => text?.ToLower().Contains(term, StringComparison.Ordinal) ?? false;

    private static List<T> Filter<T>(List<T> items, string searchTerm, Func<T, string, bool> matches)
    {
        if (searchTerm is null)
        {
            ErrorTracking.RecordException(
                "InventorySearchTermNull", "The FilteredInventoryDataProvider should never be passed a null string.");
        }

        var term = searchTerm?.Trim().ToLower() ?? "";
        return term == "" ? items : items.FindAll(item => matches(item, term));
    }

    private bool Matches(IInstantItem item, string term) =>
        Has(item.ItemConfig.Name, term)
        || (item is IResourceItem share && Array.Exists(
            share.ResourceTypes, type => Has(infos.GetResourceInfoForType(type).Name, term)))
        || Has(item.FormattedBenefit(), term);

    // Besides names, the player can search for keywords such as "expiring". A part of a keyword is enough.
    private bool Matches(ICityEntityConfig building, string term, string setKeyword, string evolving, string expiring) =>
        Has(building.Name, term)
        || ResourceInfoFactory.GetSpaceString(building.Width, building.Length).Contains(term, StringComparison.Ordinal)
        || (sets.GetBuildingSet(building) is { } set && (Has(setKeyword, term) || Has(set.Name, term)))
        || (building.IsEvolving && Has(evolving, term))
        || (building.Type == CityEntityType.EXPIRING && Has(expiring, term))
        || building.Production.Products.Any(product =>
            product.RevenueResource is { } revenue && Has(resources.GetResourceNameForResourceType(revenue.Type), term))
        || infoFactory.CreateResourceInfosForBenefit(building, resolveRandomProductions: false)
            .Exists(info => Has(info.Name, term));
}
