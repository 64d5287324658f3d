using Tessary.Client.Engine.Ui.Dialogs;

namespace Tessary.Client.Game.Inventory.Window;

public sealed class InventoryInstantMediator : AbstractInventoryMediator<IInstantItem>
{
    [Inject] private readonly OpenDialogCommand openDialog = null!;

    protected override int CardsPerRow => 2;

    protected override bool OwnsAnyItems => Inventory.HasInstantItems();

    protected override string SearchSuggestion => Suggestions.GetRandomInstantSuggestion();

    protected override List<IInstantItem> GetItems(string searchTerm, InventorySortPanelComponent? sorting) =>
        Filter.GetFilteredInstantItems(searchTerm);

    protected override void OpenItemInfo(IInstantItem item, List<IInventoryItem> items) =>
        openDialog.Execute(DialogConstants.InventoryInstantItemInfo, items);
}
