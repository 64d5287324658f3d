/*
 * Keeps two arrows, one to the player's city and one to the scout's destination, and sends the
 * camera to the target of the arrow that is clicked. Both targets are set once the map is
 * initialized, and the scout's arrow is set again on each scout update. Panning stops the camera
 * through an input handler, which OnDestroy removes.
 */
using Tessary.Client.Engine.Input;
using Tessary.Client.Game.City.Map;
using Tessary.Client.Game.WorldMap.Provinces;
using Tessary.Client.Game.WorldMap.Scouting;

namespace Tessary.Client.Game.WorldMap.Map;

/// <summary>Shows arrows to the player's city and to the scout's destination. A click moves the camera there.</summary>
public sealed class WorldMapPointerViewController : SceneObjectWithSignalSubscriber
{
    [Wired] private readonly WorldMapPointer homePointer = null!, scoutingPointer = null!;
    [Wired] private readonly CameraMoverController cameraMoverController = null!;

    [Inject] private readonly IWorldMapScoutingModelGetters scouting = null!;
    [Inject] private readonly IWorldMapDataProvider worldMap = null!;
    [Inject] private readonly IInputController input = null!;

    protected override void OnStart()
    {
        homePointer.Clicked += cameraMoverController.MoveTo;
        scoutingPointer.Clicked += cameraMoverController.MoveTo;
    }

    protected override void OnDestroy()
    {
        // input is null if the object is destroyed before injection, and then there is no handler
        // to remove.
        input?.OnPanning -= StopFlight;
        base.OnDestroy();
    }

    [Inject]
    private void Initialize(WorldMapInitializedSignal initialized, WorldMapCurrentScoutUpdateSignal scoutUpdated)
    {
        input.OnPanning += StopFlight;
        Subscribe(initialized, () =>
        {
            // While the player's city is unknown, the arrow points to the position (0, 0).
            homePointer.InitWithTarget(worldMap.OwnPlayerProvince?.Position ?? Vector2.Zero);
            PointToScout();
        });
        // Ignores what the signal carries and reads the scouting model, just as after
        // initialization.
        Subscribe(scoutUpdated, _ => PointToScout());
    }

    private void PointToScout()
    {
        // InitWithTarget also activates the node, so an arrow that was hidden for lack of a scout
        // comes back here.
        if (scouting.ScoutData is { } scout)
            scoutingPointer.InitWithTarget(HexGridUtils.GetCellCoordinatesAt(scout.CellPosition));
        else
            scoutingPointer.Node.SetActive(false);
    }

    // Stops the camera's movement when the player drags the map.
    private void StopFlight(Vector2 lastPosition, Vector2 position, Vector2 deltaPosition, bool isOverUI) =>
        cameraMoverController.StopMovement();
}
