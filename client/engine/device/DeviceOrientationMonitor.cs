/*
 * Derives the orientation from the screen size on each tick and fires only when it differs from
 * the last one.
 */
namespace Tessary.Client.Engine.Device;

public sealed class DeviceOrientationMonitor(DeviceOrientationChangeSignal.Trigger changed) : ITickable
{
    /// <summary>
    /// Null before the first tick, so that tick fires whatever the orientation is.
    /// </summary>
    private ScreenOrientation? lastOrientation;

    public void Tick()
    {
        var size = Stage.Current.ScreenSize;
        // A square window, such as 800 by 800, counts as landscape.
        var orientation = size.Y > size.X ? ScreenOrientation.Portrait : ScreenOrientation.LandscapeLeft;
        if (orientation == lastOrientation)
            return;
        lastOrientation = orientation;
        changed.Fire(orientation);
    }
}
