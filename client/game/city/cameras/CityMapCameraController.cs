using Tessary.Client.Core.Frame.Devices;
using Tessary.Client.Engine.Cameras;
using Tessary.Client.Engine.Input;
using Tessary.Client.Game.City.Grid;
using Tessary.Client.Game.Hud;

namespace Tessary.Client.Game.City.Cameras;

public interface ICityMapCameraController : IConstraintCameraController<GridPosition>
{
    /// <summary>The lowest first; a live list.</summary>
    IReadOnlyList<Camera> GetDepthSortedCameras();

    /// <summary>Cameras that move and zoom as one, led by the first. They all take the starting zoom.</summary>
    void SetCameras(params Camera[] cameras);

    /// <summary>To the spire on the map, if the city shows one.</summary>
    void PanToSpire();

    /// <summary>Flies in from the farthest zoom to that cell.</summary>
    void EnableCameraAndDoCityIntro(GridPosition target);
}

/// <summary>The camera of the player's own city and of visited ones.</summary>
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
