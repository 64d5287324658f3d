using Tessary.Client.Engine.Ui.Dialogs;

namespace Tessary.Client.Game.City.Modes;

/// <summary>
/// What the city and the windows above it owe each other: whoever edits the city is not disturbed by windows that come unasked,
/// and a tap beside a window lets go of the building as well.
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
