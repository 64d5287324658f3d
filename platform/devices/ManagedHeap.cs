using System.Runtime;

namespace Tessary.Platform.Devices;

/// <summary>The memory that the runtime collects.</summary>
public static class ManagedHeap
{
    private const long WhatAStartNeeds = 80 << 20, Rest = 4 << 20;

    /// <summary>
    /// Puts off garbage collection until <see cref="CollectAfterStart"/>. Most objects of a start are still in use, so a
    /// collection would take long and free little. The first one comes by itself only if the start needs more memory than
    /// expected.
    /// </summary>
    public static unsafe void PutOffCollecting()
    {
        // Asks for huge pages from the heap's first objects on, because the heap grows upwards from there.
        fixed (byte* first = new byte[1])
            NativeHeap.TakeHugePages(first, 2 * WhatAStartNeeds);

        // The runtime sets aside this much for small objects and as much again for large ones. The callback counts both.
        if (GC.TryStartNoGCRegion(WhatAStartNeeds))
            GC.RegisterNoGCRegionCallback(2 * (WhatAStartNeeds - Rest), CollectAll);
    }

    /// <summary>
    /// Collects everything if that was put off and has not happened since. Call it when all is loaded and nothing is drawn yet:
    /// the pictures then take the memory that the loading needed.
    /// </summary>
    public static void CollectAfterStart()
    {
        if (GCSettings.LatencyMode == GCLatencyMode.NoGCRegion)
            CollectAll();
    }

    // Collects everything just before the runtime would collect by itself, which would leave large garbage, such as files that
    // were read once. As no object is old yet, that costs hardly more.
    private static void CollectAll()
    {
        GCSettings.LargeObjectHeapCompactionMode = GCLargeObjectHeapCompactionMode.CompactOnce;
        GC.Collect(GC.MaxGeneration, GCCollectionMode.Forced, blocking: true, compacting: true);
    }
}
