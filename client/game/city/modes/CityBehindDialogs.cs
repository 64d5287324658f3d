using Tessary.Client.Engine.Ui.Dialogs;

namespace Tessary.Client.Game.City.Modes;

/// <summary>
/// Connects the city with the windows in front of it. While the player edits the city, queued windows wait. When the player taps
/// beside a window, the selected building is deselected.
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
