using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Game.City.Cameras;

namespace Tessary.Client.Game.City.Modes;

/// <summary>
/// Delays queued windows while the player edits the city, and deselects the building after a tap beside a window.
/// </summary>
public sealed class CityBehindDialogs(
    CityGameStateLoadedFirstTimeSignal cityLoaded, CityModeUpdatedSignal modeUpdated,
    DialogBackgroundTappedSignal backgroundTapped, ICityActionStateDataProvider city, ICityMapCameraController camera,
    HoldDialogQueueCommand holdQueue, CityDeselectEntityCommand deselect) : QuorController
{
    protected override void SubscribeToBus()
    {
        Subscribe(cityLoaded, () => CoroutineService.StartCoroutine(HoldQueueDuringFlight()));
        Subscribe(modeUpdated, mode => holdQueue.Execute(this, mode.IsEditing));
        Subscribe(backgroundTapped, () =>
        {
            if (city.CurrentState == CityActionState.DEFAULT)
                deselect.Execute();
        });
    }

    private IEnumerator HoldQueueDuringFlight()
    {
        holdQueue.Execute(camera, true);
        yield return new WaitUntil(() => !camera.IsAnimationRunning);
        holdQueue.Execute(camera, false);
    }
}
