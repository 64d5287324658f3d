using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Game.City.Modes;

namespace Tessary.Client.Game.Hud;

/// <summary>Buttons over the city. They are hidden while a window is open. Otherwise, <c>ShouldShowHud</c> decides.</summary>
public abstract class AbstractCityButtonsMediator : AbstractHUDElement
{
    protected override void OnGameStateChanged(GameStateId gameStateId) => Refresh();

    protected override void OnCityModeChanged(CityActionState cityActionState) => Refresh();

    protected override void OnWindowOpened(OpenedDialogData openedDialogData) => Hide();

    protected override void OnAllWindowsClosed() => Refresh();

    protected virtual void Refresh()
    {
        if (IsWindowOpen)
            Hide();
        else
            ShowHudDependingOnState();
    }
}
