namespace Tessary.Platform.Devices;

/// <summary>
/// Tells when the machine runs short of memory. It checks after each garbage collection, which is when the runtime measures.
/// </summary>
public sealed class MemoryWatch
{
    private int collections = GC.CollectionCount(0);
    private bool wasLow;

    public MemoryWatch() => Stage.Current.On(FramePhase.Input, Look);

    /// <summary>Raised once each time memory becomes short, on the main thread.</summary>
    public event Action? LowMemory;

    /// <summary>Raises <see cref="LowMemory"/>, whatever the machine says.</summary>
    public void Warn() => LowMemory?.Invoke();

    private void Look()
    {
        if (collections == (collections = GC.CollectionCount(0)))
            return;
        var memory = GC.GetGCMemoryInfo();
        var isLow = memory.MemoryLoadBytes > memory.HighMemoryLoadThresholdBytes;
        if (isLow && !wasLow)
            Warn();
        wasLow = isLow;
    }
}
