using System.Runtime;

namespace Tessary.Platform.Devices;

/// <summary>Controls when the runtime collects garbage.</summary>
public static class ManagedHeap
{
    private const long WhatAStartNeeds = 80 << 20, Rest = 4 << 20;

    /// <summary>
    /// Puts off garbage collection until <see cref="CollectAfterStart"/>. While the program starts, most objects are still in
    /// use, so a collection would take long and free little. Garbage is collected earlier only if the start needs more memory
    /// than expected.
    /// </summary>
    public static unsafe void PutOffCollecting()
    {
        // Asks the system for huge memory pages where the heap will grow: from its newest object upwards.
        fixed (byte* first = new byte[1])
            NativeHeap.TakeHugePages(first, 2 * WhatAStartNeeds);

        // The runtime reserves this much memory for small objects, and as much again for large ones. The callback runs when both
        // together are nearly used up.
        if (GC.TryStartNoGCRegion(WhatAStartNeeds))
            GC.RegisterNoGCRegionCallback(2 * (WhatAStartNeeds - Rest), CollectAll);
    }

    /// <summary>
    /// Runs the garbage collection that was put off, unless it has already happened. Call this when everything is loaded but
    /// nothing is drawn yet: the pictures can then use the memory that the loading needed.
    /// </summary>
    public static void CollectAfterStart()
    {
        if (GCSettings.LatencyMode == GCLatencyMode.NoGCRegion)
            CollectAll();
    }

    // Collects everything. A collection that the runtime starts by itself may leave large unused objects in memory, such as files
    // that were read once. As no object is old yet, collecting everything takes hardly longer.
    private static void CollectAll()
    {
        GCSettings.LargeObjectHeapCompactionMode = GCLargeObjectHeapCompactionMode.CompactOnce;
        GC.Collect(GC.MaxGeneration, GCCollectionMode.Forced, blocking: true, compacting: true);
    }
}
