/*
 * Opens the province overview when clicked, and asks to be visible for button groups that contain
 * the world map.
 */
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Game.Hud.Navigation;

namespace Tessary.Client.Game.WorldMap.Map;

public sealed class ProvincesNavigationButton : NavigationButton
{
    [Inject] private readonly OpenDialogCommand openDialog = null!;

    protected override void OnNavigationButtonClicked() => openDialog.Execute(DialogConstants.ProvinceOverview);

    protected override bool ShouldShowButton(ButtonGroup buttonGroup) => buttonGroup.ContainsFlag(ButtonGroup.WorldMap);
}
