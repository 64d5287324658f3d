using Tessary.Client.Engine.Ui.Dialogs;

namespace Tessary.Client.Game.City.Modes;

/// <summary>
/// Coordinates the city with the windows above it: while the player edits the city, queued windows wait, and a tap beside a
/// window also deselects the building.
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
