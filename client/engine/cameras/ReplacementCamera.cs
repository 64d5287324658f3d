namespace Tessary.Client.Engine.Cameras;

/// <summary>
/// A camera that is on while no other is, so that there is one between two scenes. It shows nothing of the world.
/// </summary>
public sealed class ReplacementCamera : Component
{
    private Camera camera = null!;

    protected override void OnWake()
    {
        camera = Node.GetOrAdd<Camera>();
        camera.Enabled = false;
        camera.CullingMask = 0;
    }

    protected override void OnLateUpdate() => camera.Enabled = Stage.Get<Renderer>().Cameras.Count == (camera.Enabled ? 1 : 0);
}
