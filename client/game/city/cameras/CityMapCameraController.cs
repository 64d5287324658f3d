using Tessary.Client.Core.Frame.Devices;
using Tessary.Client.Engine.Cameras;
using Tessary.Client.Engine.Input;
using Tessary.Client.Game.City.Grid;
using Tessary.Client.Game.Hud;

namespace Tessary.Client.Game.City.Cameras;

public interface ICityMapCameraController : IConstraintCameraController<GridPosition>
{
    /// <summary>The cameras, sorted by depth with the lowest first. The list changes when other cameras are set.</summary>
    IReadOnlyList<Camera> GetDepthSortedCameras();

    /// <summary>
    /// Sets the cameras of the map, which then move and zoom together. Resets all of them to the starting zoom.
    /// </summary>
    void SetCameras(params Camera[] cameras);

    /// <summary>Moves the view to the spire, if the map shows one.</summary>
    void PanToSpire();

    /// <summary>Enables the camera, shows the map from far away, and then flies to the given cell.</summary>
    void EnableCameraAndDoCityIntro(GridPosition target);
}

/// <summary>The camera for the player's own city and for visited cities.</summary>
public sealed class CityMapCameraController(
    IInputController input, MoveCityCameraSignal moveCamera, IScriptedPlay script,
    IGameStateModelDataProvider gameState, IHUDModelDataProvider hud, ISystemMemoryInfoDataProvider memory)
    : ConstraintCameraController<GridPosition>(input, moveCamera, script), ICityMapCameraController
{
    private const float SPIRE_PAN_DURATION = 1;

    protected override float ZoomFarthest { get; } = memory.IsLowMemoryDevice() ? 8 : 16;

    public void EnableCameraAndDoCityIntro(GridPosition target)
    {
        SetCameraEnabled(true);
        FlyInFromAfar(target);
    }

    public void PanToSpire()
    {
        if (hud.SpireOnCityMap.OrNull() is { } spire)
            ChangePositionAndZoomAnimated(spire.Position, Zoom, SPIRE_PAN_DURATION);
    }

    protected override bool ShouldProcessEvent() => base.ShouldProcessEvent() && gameState.CurrentGameStateId.IsCityBased();

    protected override Vector2 GetTargetPosition(GridPosition position) => SceneProjectionHelper.GetWorldPosition(position);
}
