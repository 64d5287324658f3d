using Tessary.Client.Engine.Ui.Dialogs;

namespace Tessary.Client.Game.Inventory.Window;

public sealed class InventorySpellsMediator : AbstractInventoryMediator<ISpellItem>
{
    [Inject] private readonly OpenDialogCommand openDialog = null!;

    protected override bool OwnsAnyItems => Inventory.HasSpellItems();

    protected override string SearchSuggestion => Suggestions.GetRandomSpellSuggestion();

    protected override List<ISpellItem> GetItems(string searchTerm, InventorySortPanelComponent? sorting) =>
        Filter.GetFilteredSpellItems(searchTerm);

    protected override void OpenItemInfo(ISpellItem item, List<IInventoryItem> items) =>
        openDialog.Execute(DialogConstants.SpellInfoPopup, items);
}
