/*
 * Moves the camera over the spire map. The base controller does the moving, while this class
 * supplies the zoom limits and chooses the target: the first available mystery chest or the
 * player's point. Positions come from the settings, looked up by the spire's asset id and the
 * chest location or point id.
 */
using Tessary.Client.Core.Frame.Settings;
using Tessary.Client.Engine.Cameras;
using Tessary.Client.Engine.Input;
using Tessary.Client.Game.Spire.Rounds;

namespace Tessary.Client.Game.Spire.Map;

public interface ISpireCameraController : IConstraintCameraController<Vector2>
{
    /// <summary>Moves the camera to the first mystery chest, if there is one.</summary>
    void PanToAvailableMysteryChest();

    /// <summary>Moves the camera to the player's current point, or to the last encounter of a completed spire.</summary>
    void PanToAvailablePoint(float? animationTime = null);
}

public sealed class SpireCameraController(
    IInputController input, MoveCityCameraSignal moveCamera, IScriptedPlay script, ISpireDataProvider spire, ISettings settings)
    : ConstraintCameraController<Vector2>(input, moveCamera, script), ISpireCameraController
{
    protected override float ZoomClosest => 2;

    protected override float ZoomFarthest => 3.14f;

    protected override float ZoomStart => ZoomFarthest;

    public override void SetBounds(Rect bounds)
    {
        base.SetBounds(bounds);
        // New bounds also reset the zoom, so an earlier close-up is lost.
        ZoomOut();
    }

    public void PanToAvailableMysteryChest()
    {
        if (spire.GetFirstAvailableMysteryChest() is { } chest)
            ZoomInToAnimated(settings.GetMysteryChestPosition(spire.GetAssetId(), chest.ChestLocationId));
    }

    public void PanToAvailablePoint(float? animationTime = null)
    {
        var isDone = spire.GetSpireState().SpireAvailabilityState == SpireAvailabilityState.Completed;
        // An active point comes first. Without one, a completed spire uses its final encounter,
        // and other states leave the camera where it is.
        if ((spire.GetActiveSpirePoint() ?? (isDone ? spire.GetFinalEncounterPoint() : null)) is not { Id: var id })
            return;
        if (spire.GetSpireMapPointConfig(id) is not { Type: var type })
        {
            // A point without a config is reported, not thrown, and the camera stays put.
            ErrorTracking.RecordException("MapPointConfigMissing", $"No mappointconfig for id {id}");
            return;
        }

        // Encounters and gates keep their positions in separate settings. A point of another type
        // leads to Vector2.Zero.
        ZoomInToAnimated(
            type switch
            {
                SpireMapPointType.Encounter => settings.GetSpireEncounterImageData(spire.GetAssetId(), id).Position,
                SpireMapPointType.Gate => settings.GetSpireGateImageData(spire.GetAssetId(), id).Position,
                _ => Vector2.Zero,
            },
            animationTime);
    }

    protected override Vector2 GetTargetPosition(Vector2 position) => position;
}
