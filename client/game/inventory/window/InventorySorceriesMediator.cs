using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Game.Inventory.Items;

namespace Tessary.Client.Game.Inventory.Window;

public sealed class InventorySorceriesMediator : AbstractInventoryMediator<IRewardSelectionKitItem>
{
    [Inject] private readonly OpenDialogCommand openDialog = null!;

    protected override bool OwnsAnyItems => Inventory.HasRewardSelectionKitItems();

    protected override string SearchSuggestion => Suggestions.GetRandomSorcerySuggestion();

    protected override List<IRewardSelectionKitItem> GetItems(string searchTerm, InventorySortPanelComponent? sorting) =>
        Filter.GetFilteredRewardSelectionKitItems(searchTerm);

    protected override void OpenItemInfo(IRewardSelectionKitItem item, List<IInventoryItem> items) =>
        openDialog.Execute(DialogConstants.RewardSelectionKitOpen, item);
}
