using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Game.Inventory.Items;

namespace Tessary.Client.Game.Inventory.Window;

public sealed class InventoryCityEntityMediator : AbstractInventoryMediator<ICityEntityItem>
{
    [Inject] private readonly OpenDialogCommand openDialog = null!;

    protected override bool ShowSortPanel => true;

    protected override bool OwnsAnyItems => Inventory.HasBuildingItems();

    protected override string SearchSuggestion => Suggestions.GetRandomCityEntitySuggestion();

    protected override List<ICityEntityItem> GetItems(string searchTerm, InventorySortPanelComponent? sorting) => sorting is null
        ? Filter.GetFilteredCityEntityItems(searchTerm)
        : Filter.GetFilteredCityEntityItems(searchTerm, sorting.GetSortingStrategy());

    protected override void OpenItemInfo(ICityEntityItem item, List<IInventoryItem> items) =>
        openDialog.Execute(DialogConstants.InventoryCityEntityItemInfo, items);
}
