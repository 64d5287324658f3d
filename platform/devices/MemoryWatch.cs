namespace Tessary.Platform.Devices;

/// <summary>
/// Reports when the machine runs short of memory. Checks only after a garbage collection, because the runtime measures the memory
/// during each collection.
/// </summary>
public sealed class MemoryWatch
{
    private int collections = GC.CollectionCount(0);
    private bool wasLow;

    public MemoryWatch() => Stage.Current.On(FramePhase.Input, Look);

    /// <summary>Raised once each time memory becomes short, on the main thread.</summary>
    public event Action? LowMemory;

    /// <summary>Raises <see cref="LowMemory"/>, even if there is enough memory.</summary>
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
