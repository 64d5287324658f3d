using Tessary.Client.Engine.Ui.Dialogs.Windows;
using Tessary.Client.Game.Inventory.Items;
using Tessary.Client.Game.Research.Features;

namespace Tessary.Client.Game.Inventory.Window;

public enum InventorySortOrder
{
    Ascending,
    Descending,
}

/// <summary>The properties by which buildings can be sorted, in the order of the drop-down list.</summary>
public enum InventorySortingCategory
{
    Chapter,
    Culture,
    Population,
    SpellFragments,
    New,
}

/// <summary>Lets the player choose how the buildings in the inventory are sorted.</summary>
public sealed class InventorySortPanelComponent : SortPanelComponent
{
    [Wired] private readonly Toggle sortOrderToggle = null!;
    [Wired] private readonly Dropdown sortingCategories = null!;

    [Inject] private readonly IFeatureModelDataProvider features = null!;

    public InventorySortOrder SortOrder =>
        sortOrderToggle.IsOn ? InventorySortOrder.Descending : InventorySortOrder.Ascending;

    public void FillCategories()
    {
        List<string> categories =
        [
            this._("Chapter"), this._("Culture"), this._("Population"), this._("CRAFTING|Spell Fragments"),
        ];
        if (features.IsFeatureFlagEnabled(FeatureFlag.SORT_BY_DATE))
            categories.Add(this._("Date received"));
        sortingCategories.Options = categories;
    }

    public Comparison<ICityEntityItem> GetSortingStrategy() => (InventorySortingCategory)sortingCategories.Value switch
    {
        InventorySortingCategory.Culture => CityEntitySortingStrategy.SortByCulture(SortOrder),
        InventorySortingCategory.Population => CityEntitySortingStrategy.SortByPopulation(SortOrder),
        InventorySortingCategory.SpellFragments => CityEntitySortingStrategy.SortBySpellFragments(SortOrder),
        InventorySortingCategory.New => CityEntitySortingStrategy.SortByChangedAt(SortOrder),
        _ => CityEntitySortingStrategy.SortByChapter(SortOrder),
    };

    protected override void OnWake()
    {
        sortOrderToggle.ValueChanged += _ => NotifySortChanged();
        sortingCategories.ValueChanged += _ => NotifySortChanged();
    }
}
