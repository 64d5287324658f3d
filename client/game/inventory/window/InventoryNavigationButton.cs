using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Game.Hud.Indicators;
using Tessary.Client.Game.Hud.Navigation;

namespace Tessary.Client.Game.Inventory.Window;

public sealed class InventoryNavigationButton : NavigationButton
{
    [Inject] private readonly OpenDialogCommand openDialog = null!;

    protected override void OnNavigationButtonClicked() => openDialog.Execute(DialogConstants.Inventory);

    protected override bool ShouldShowButton(ButtonGroup buttonGroup) => buttonGroup == ButtonGroup.City;

    [Inject]
    private void Initialize() => SetIndicator(IndicatorId.INVENTORY_ITEMS);
}
