/*
 * Holds back an action while a mystery chest still waits at the end of a level. Remind either runs
 * the action at once or opens a popup whose button pans the camera to the chest. The popup does
 * not keep the action, so the caller has to call Remind again later.
 */
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Dialogs.Popups;
using Tessary.Client.Game.Spire.Map;

namespace Tessary.Client.Game.Spire.Chests;

public interface IMysteryChestReminderHandler
{
    /// <summary>Runs the action. If a mystery chest remains on a finished level, shows a reminder instead.</summary>
    void Remind(Action action);
}

public sealed class MysteryChestReminderHandler(
    ISpireDataProvider spire, ISpireCameraController camera, OpenDialogCommand openDialog)
    : IMysteryChestReminderHandler
{
    public void Remind(Action action)
    {
        if (!IsDue())
        {
            action();
            return;
        }

        openDialog.Execute(DialogConstants.ConfirmationPopup, ConfirmationPopupParam
            .Create(
                this._("SPIRE|You forgot your Mystery Chest!"),
                this._("SPIRE|Before you advance to the next level you must collect your Mystery Chest."))
            .SetOnConfirm(this._("Show"), camera.PanToAvailableMysteryChest)
            .SetShowCancel(false));
    }

    /// <summary>
    /// Without an active point, an available chest is enough. Otherwise the point must be a gate
    /// marked IsLast; a point without a config is not due.
    /// </summary>
    private bool IsDue() => spire.GetAvailableMysteryChestCount() > 0
        && (spire.GetActiveSpirePoint() is not { Id: var point }
            || spire.GetSpireMapPointConfig(point) is { Type: SpireMapPointType.Gate, IsLast: true });
}
