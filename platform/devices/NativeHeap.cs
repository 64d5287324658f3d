using System.Runtime.InteropServices;
using SkiaSharp;

namespace Tessary.Platform.Devices;

/// <summary>Controls the memory that native libraries, above all Skia, allocate and free.</summary>
internal static class NativeHeap
{
    private const int TrimThreshold = -1, MmapThreshold = -3, LargeBlock = 256 << 10, HugePage = 2 << 20;
    private const int ReadAndWrite = 3, PrivateAndAnonymous = 0x22, InHugePages = 14;

    private static bool canTrim = OperatingSystem.IsLinux();

    /// <summary>
    /// From now on, each large block of memory gets pages of its own, which return to the system when the block is freed.
    /// Otherwise, the C library would put large blocks between small ones. A page that also holds a small block cannot return.
    /// </summary>
    public static void SeparateLargeBlocks() => Guarded(static () =>
    {
        _ = mallopt(MmapThreshold, LargeBlock);

        // Limits how much freed memory the C library keeps for later. By default, this limit grows when large blocks are freed.
        _ = mallopt(TrimThreshold, LargeBlock);
    });

    /// <summary>
    /// Asks the system to use huge pages for this memory. The first use of each page takes long, so fewer and larger pages save
    /// time.
    /// </summary>
    public static unsafe void TakeHugePages(void* start, long length)
    {
        if (!OperatingSystem.IsLinux())
            return;
        var page = (nuint)start & ~(nuint)(HugePage - 1);
        _ = madvise((void*)page, (nuint)length, InHugePages);
    }

    /// <summary>
    /// Allocates the memory for a bitmap's pixels. On Linux, a large bitmap gets huge memory pages of its own, which return to
    /// the system when the bitmap is freed.
    /// </summary>
    /// <returns>Whether there was enough memory.</returns>
    public static unsafe bool TryGiveRoom(SKBitmap bitmap, SKImageInfo info)
    {
        if (!OperatingSystem.IsLinux() || info.BytesSize64 is < HugePage or > int.MaxValue)
            return bitmap.TryAllocPixels(info);
        var length = (nuint)info.BytesSize64 + HugePage - 1;
        var place = (nuint)mmap(null, length, ReadAndWrite, PrivateAndAnonymous, -1, 0);
        if (place == nuint.MaxValue)
            return false;
        var start = (place + HugePage - 1) & ~(nuint)(HugePage - 1);
        TakeHugePages((void*)start, info.BytesSize64 & ~(HugePage - 1));
        return bitmap.InstallPixels(
            info, (nint)start, info.RowBytes, static (_, block) => Free(((nuint, nuint))block), (place, length));

        static void Free((nuint Place, nuint Length) block) => _ = munmap((void*)block.Place, block.Length);
    }

    /// <summary>Returns freed memory to the system. The C library would otherwise keep it for later.</summary>
    public static void Trim() => Guarded(static () => _ = malloc_trim(0));

    // Does nothing if the C library lacks the functions that `work` calls, as on some systems.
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
