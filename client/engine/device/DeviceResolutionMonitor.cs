namespace Tessary.Client.Engine.Device;

/// <summary>Announces a new window size at most once a frame, however often it changed.</summary>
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
