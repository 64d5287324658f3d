namespace Tessary.Client.Engine.Device;

/// <summary>Fires a signal when the size of the window has changed, at most once per frame.</summary>
public sealed class DeviceResolutionMonitor(DeviceResolutionChangedSignal.Trigger changed) : ITickable
{
    private Vector2 lastSize;

    public void Tick()
    {
        if (Stage.Current.ScreenSize == lastSize)
            return;
        lastSize = Stage.Current.ScreenSize;
        changed.Fire();
    }
}
