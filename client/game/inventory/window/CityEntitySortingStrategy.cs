using Tessary.Client.Game.Inventory.Items;
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Inventory.Window;

/// <summary>The ways to sort the buildings of the inventory.</summary>
public static class CityEntitySortingStrategy
{
    public static Comparison<ICityEntityItem> SortByChapter(InventorySortOrder order) =>
        By(item => item.ChapterIndex ?? 0, order);

    public static Comparison<ICityEntityItem> SortByCulture(InventorySortOrder order) => ByProvision(ResourceType.CULTURE, order);

    public static Comparison<ICityEntityItem> SortByPopulation(InventorySortOrder order) =>
        ByProvision(ResourceType.POPULATION, order);

    public static Comparison<ICityEntityItem> SortBySpellFragments(InventorySortOrder order) =>
        By(item => item.SpellFragments, order);

    public static Comparison<ICityEntityItem> SortByChangedAt(InventorySortOrder order) => By(item => item.ChangedAt, order);

    private static Comparison<ICityEntityItem> ByProvision(ResourceType type, InventorySortOrder order) =>
        By(item => item.CityEntityConfig.Provisions.GetResource(type).Value, order);

    private static Comparison<ICityEntityItem> By(Func<ICityEntityItem, int> key, InventorySortOrder order) =>
        order == InventorySortOrder.Ascending
            ? (a, b) => key(a).CompareTo(key(b))
            : (a, b) => key(b).CompareTo(key(a));
}
