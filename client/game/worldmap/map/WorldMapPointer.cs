using Tessary.Client.Engine.Cameras;

namespace Tessary.Client.Game.WorldMap.Map;

/// <summary>A button whose arrow turns towards a place on the map.</summary>
public sealed class WorldMapPointer : Component
{
    [Wired] private readonly Button button = null!;
    [Wired] private readonly Node arrow = null!;

    [Inject] private readonly IWorldMapCameraController worldMapCamera = null!;

    private Vector2 targetPosition;

    /// <summary>Raised with the position on the map to which the arrow points.</summary>
    public event Action<Vector2>? Clicked;

    public void InitWithTarget(Vector2 target)
    {
        targetPosition = target;
        Node.SetActive(true);
    }

    protected override void OnStart() => button.Clicked += () => Clicked?.Invoke(targetPosition);

    protected override void OnLateUpdate()
    {
        if (worldMapCamera.GetCamera() is not { } camera)
            return;
        var way = camera.WorldToScreen(targetPosition) - Node.Position;
        arrow.LocalRotation = -float.RadiansToDegrees(MathF.Atan2(way.X, way.Y));
    }
}
