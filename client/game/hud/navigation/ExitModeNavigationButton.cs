/*
 * Appears when the group includes the ExitMode flag, alone or combined with others, and puts the
 * city back in default mode when clicked.
 */
using Tessary.Client.Game.City.Modes;

namespace Tessary.Client.Game.Hud.Navigation;

public sealed class ExitModeNavigationButton : NavigationButton
{
    [Inject] private readonly CityChangeModeSignal.Trigger changeMode = null!;

    protected override void OnNavigationButtonClicked() => changeMode.Fire(CityActionState.DEFAULT);

    protected override bool ShouldShowButton(ButtonGroup buttonGroup) => buttonGroup.ContainsFlag(ButtonGroup.ExitMode);
}
