using System.Runtime;

namespace Tessary.Platform.Devices;

/// <summary>The memory that the runtime collects.</summary>
public static class ManagedHeap
{
    private const long WhatAStartNeeds = 80 << 20, Rest = 4 << 20;

    /// <summary>
    /// Leaves garbage lying until the program has started. Nearly all that a start makes is still in use, so looking for garbage
    /// meanwhile takes long and finds little. This ends by itself shortly before a large city appears: the first collection is
    /// over as the city's pictures are decoded, and leaves them its memory.
    /// </summary>
    public static unsafe void PutOffCollecting()
    {
        // The heap grows upwards from its first objects.
        fixed (byte* first = new byte[1])
            NativeHeap.TakeHugePages(first, 2 * WhatAStartNeeds);

        // There is as much room again for large objects, and the runtime counts both.
        if (GC.TryStartNoGCRegion(WhatAStartNeeds))
            GC.RegisterNoGCRegionCallback(2 * (WhatAStartNeeds - Rest), CollectAll);
    }

    // The runtime would collect in a moment, but leave all large garbage, such as files that were read once. As nothing is old
    // yet, that goes along at hardly any cost.
    private static void CollectAll()
    {
        GCSettings.LargeObjectHeapCompactionMode = GCLargeObjectHeapCompactionMode.CompactOnce;
        GC.Collect(GC.MaxGeneration, GCCollectionMode.Forced, blocking: true, compacting: true);
    }
}
