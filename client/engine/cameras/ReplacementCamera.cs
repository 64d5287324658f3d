namespace Tessary.Client.Engine.Cameras;

/// <summary>A camera that shows no nodes. It is enabled only while no other camera is, for example between two scenes.</summary>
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
