namespace Tessary.Platform.Devices;

/// <summary>The memory that the runtime collects.</summary>
public static class ManagedHeap
{
    private const long WhatAStartNeeds = 110 << 20;

    /// <summary>
    /// Leaves garbage lying until the program has started. Nearly all that a start makes is still in use, so looking for garbage
    /// meanwhile takes long and finds little. The first collection afterwards ends this by itself and gives the memory back.
    /// </summary>
    public static void PutOffCollecting() => GC.TryStartNoGCRegion(WhatAStartNeeds);
}
