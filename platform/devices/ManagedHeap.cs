namespace Tessary.Platform.Devices;

/// <summary>The memory that the runtime collects.</summary>
public static class ManagedHeap
{
    private const long WhatAStartNeeds = 80 << 20;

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
        GC.TryStartNoGCRegion(WhatAStartNeeds);
    }
}
