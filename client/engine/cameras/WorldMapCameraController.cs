using Tessary.Client.Engine.Input;

namespace Tessary.Client.Engine.Cameras;

public interface IWorldMapCameraController : ICameraController;

/// <summary>Moves the camera of the world map. The world map has no edges and cannot be zoomed.</summary>
public sealed class WorldMapCameraController(IInputController input) : PanningCameraController(input), IWorldMapCameraController
{
    private Camera? targetCamera;

    public override void SetCamera(Camera camera) => targetCamera = camera;

    public override Camera? GetCamera() => targetCamera.OrNull();

    protected override void MoveCamera(Vector2 distance) => targetCamera!.Node.Position += distance;
}
