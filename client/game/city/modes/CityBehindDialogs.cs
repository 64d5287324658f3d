using Tessary.Client.Engine.Ui.Dialogs;

namespace Tessary.Client.Game.City.Modes;

/// <summary>
/// Delays queued windows while the player edits the city, and deselects the building after a tap beside a window.
/// </summary>
public sealed class CityBehindDialogs(
    CityModeUpdatedSignal modeUpdated, DialogBackgroundTappedSignal backgroundTapped, ICityActionStateDataProvider city,
    HoldDialogQueueCommand holdQueue, CityDeselectEntityCommand deselect) : QuorController
{
    protected override void SubscribeToBus()
    {
        Subscribe(modeUpdated, mode => holdQueue.Execute(this, mode.IsEditing));
        Subscribe(backgroundTapped, () =>
        {
            if (city.CurrentState == CityActionState.DEFAULT)
                deselect.Execute();
        });
    }
}
