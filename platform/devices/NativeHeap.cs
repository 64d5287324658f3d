using System.Runtime.InteropServices;
using SkiaSharp;

namespace Tessary.Platform.Devices;

/// <summary>The memory that native libraries, foremost the drawing, take and free.</summary>
internal static class NativeHeap
{
    private const int TrimThreshold = -1, Reserve = -2, MmapThreshold = -3, MostPools = -8;
    private const int LargeBlock = 256 << 10, HugePage = 2 << 20, UsualReserve = 128 << 10;
    private const int ReadAndWrite = 3, PrivateAndAnonymous = 0x22, InHugePages = 14, InSmallPages = 15;

    // What a start needs of each of some seven pools at most. The C library lets none grow beyond 64 MB.
    private const int WhatAStartNeeds = 24 << 20, LargestInPool = 32 << 20;

    private static readonly List<nint> PreparedPools = [];

    private static bool canTrim = OperatingSystem.IsLinux();
    private static volatile bool isStarting;

    [ThreadStatic]
    private static bool hasPreparedPool;

    /// <summary>
    /// Until <see cref="SeparateLargeBlocks"/>, pools of memory grow in huge pages and at one go: the machine needs long for each
    /// page that is touched for the first time, and longer the more threads do so at once. All threads share the pools that there
    /// are now. The C library would otherwise give nearly each its own, and what one has freed is of no use to the next.
    /// </summary>
    public static void PrepareForStart() => Guarded(static () =>
    {
        _ = mallopt(MostPools, 1);
        _ = mallopt(MmapThreshold, LargestInPool);
        _ = mallopt(Reserve, 2 * WhatAStartNeeds);
        isStarting = true;
        PreparePool();
    });

    /// <summary>Prepares the pool of this thread, which is about to take much, if the program is starting.</summary>
    public static unsafe void PreparePool()
    {
        if (!isStarting || hasPreparedPool)
            return;
        hasPreparedPool = true;
        lock (PreparedPools)
        {
            if (!isStarting)
                return;
            var block = malloc(WhatAStartNeeds);

            // Where memory is short, the start goes on without.
            if (block is null)
                return;
            TakeHugePages(block, WhatAStartNeeds);
            free(block);
            PreparedPools.Add((nint)block);
        }
    }

    /// <summary>
    /// From now on large blocks have pages of their own, which go back with them. The C library would otherwise soon put them
    /// between small things that stay, and hardly a page would ever be free again.
    /// </summary>
    public static void SeparateLargeBlocks() => Guarded(static () =>
    {
        _ = mallopt(MmapThreshold, LargeBlock);
        _ = mallopt(Reserve, UsualReserve);

        // How much each thread may keep for later grows with the blocks that it has freed.
        _ = mallopt(TrimThreshold, LargeBlock);

        // The machine would soon fill them again where something was freed.
        lock (PreparedPools)
        {
            isStarting = false;
            PreparedPools.ForEach(static pool => Advise(pool, WhatAStartNeeds, InSmallPages));
        }
    });

    /// <summary>
    /// Lets the machine give this memory in huge pages once it is used: it needs long for each page that is touched for the first
    /// time.
    /// </summary>
    public static unsafe void TakeHugePages(void* start, long length)
    {
        if (OperatingSystem.IsLinux())
            Advise((nint)start, length, InHugePages);
    }

    /// <summary>Gives a bitmap memory for its pixels. Those of a large one have huge pages, which go back with them.</summary>
    /// <returns>Whether there was enough.</returns>
    public static unsafe bool TryGiveRoom(SKBitmap bitmap, SKImageInfo info)
    {
        if (!OperatingSystem.IsLinux() || info.BytesSize64 is < HugePage or > int.MaxValue)
            return bitmap.TryAllocPixels(info);
        var length = (nuint)info.BytesSize64 + HugePage - 1;
        var place = (nuint)mmap(null, length, ReadAndWrite, PrivateAndAnonymous, -1, 0);
        if (place == nuint.MaxValue)
            return false;
        var start = (place + HugePage - 1) & ~(nuint)(HugePage - 1);
        TakeHugePages((void*)start, info.BytesSize64);
        return bitmap.InstallPixels(
            info, (nint)start, info.RowBytes, static (_, block) => Free(((nuint, nuint))block), (place, length));

        static void Free((nuint Place, nuint Length) block) => _ = munmap((void*)block.Place, block.Length);
    }

    /// <summary>Gives freed memory back to the machine, where the C library would keep it for later.</summary>
    public static void Trim() => Guarded(static () => _ = malloc_trim(0));

    private static unsafe void Advise(nint start, long length, int advice)
    {
        var page = start & ~(nint)(HugePage - 1);
        _ = madvise((void*)page, (nuint)length, advice);
    }

    // Not every C library has such settings.
    private static void Guarded(Action work)
    {
        if (!canTrim)
            return;
        try
        {
            work();
        }
        catch (Exception missing) when (missing is DllNotFoundException or EntryPointNotFoundException)
        {
            canTrim = false;
        }
    }

    [DllImport("libc")]
    private static extern unsafe void* malloc(nuint size);

    [DllImport("libc")]
    private static extern unsafe void free(void* block);

    [DllImport("libc")]
    private static extern int malloc_trim(nuint pad);

    [DllImport("libc")]
    private static extern int mallopt(int parameter, int value);

    [DllImport("libc")]
    private static extern unsafe void* mmap(void* start, nuint length, int protection, int flags, int file, nint offset);

    [DllImport("libc")]
    private static extern unsafe int munmap(void* start, nuint length);

    [DllImport("libc")]
    private static extern unsafe int madvise(void* start, nuint length, int advice);
}
