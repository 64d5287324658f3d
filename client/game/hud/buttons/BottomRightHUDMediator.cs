/*
 * Handles the clicks on the city's build, move, sell and settings buttons by passing each on to an
 * injected command or signal trigger, keeping no state of its own, and asks for the buttons to be
 * shown only while IsCityAtRest holds.
 */
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Game.City.Modes;

namespace Tessary.Client.Game.Hud.Buttons;

/// <summary>The buttons of a city at rest.</summary>
public sealed class BottomRightHUDMediator : AbstractCityButtonsMediator
{
    [Inject]
    private readonly OpenDialogCommand openDialog = null!;

    [Inject]
    private readonly CityChangeModeSignal.Trigger changeMode = null!;

    public override int ZOrdering => 3500;

    [Callable]
    public void OnClickBuild() => openDialog.Execute(DialogConstants.Building);

    [Callable]
    public void OnClickMove() => changeMode.Fire(CityActionState.MOVE_ENTITY);

    [Callable]
    public void OnClickSell() => changeMode.Fire(CityActionState.SELL_ENTITY);

    [Callable]
    public void OnClickSettings() => openDialog.Execute(DialogConstants.SettingsWindow);

    protected override bool ShouldShowHud() => IsCityAtRest;
}
