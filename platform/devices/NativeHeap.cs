using System.Runtime.InteropServices;
using SkiaSharp;

namespace Tessary.Platform.Devices;

/// <summary>The memory that native libraries, foremost the drawing, take and free.</summary>
internal static class NativeHeap
{
    private const int TopPad = -2, MmapThreshold = -3, LargeBlock = 256 << 10, RoomToGrow = 32 << 20;
    private const int InHugePages = 14, HugePage = 2 << 20;

    private static bool canTrim = OperatingSystem.IsLinux();

    /// <summary>
    /// From now on pictures have pages of their own, which go back with them. The C library would otherwise soon put them between
    /// small things that stay, and hardly a page would ever be free again.
    /// </summary>
    public static void SeparateLargeBlocks()
    {
        if (!canTrim)
            return;
        try
        {
            _ = mallopt(MmapThreshold, LargeBlock);

            // Asking the machine for one page after the other takes long, and room that nobody has touched costs nothing.
            _ = mallopt(TopPad, RoomToGrow);
        }
        catch (Exception missing) when (missing is DllNotFoundException or EntryPointNotFoundException)
        {
            canTrim = false;
        }
    }

    /// <summary>
    /// Lets the machine give this memory in huge pages once it is used: it needs long for each page that is touched for the first time.
    /// </summary>
    public static unsafe void TakeHugePages(void* start, long length)
    {
        if (!OperatingSystem.IsLinux())
            return;
        var page = (nuint)start & ~(nuint)(HugePage - 1);
        _ = madvise((void*)page, (nuint)length, InHugePages);
    }

    /// <summary>Gives a bitmap memory for its pixels, and a large one huge pages.</summary>
    /// <returns>Whether there was enough.</returns>
    public static unsafe bool TryGiveRoom(SKBitmap bitmap, SKImageInfo info)
    {
        if (!OperatingSystem.IsLinux() || info.BytesSize64 is < HugePage or > int.MaxValue)
            return bitmap.TryAllocPixels(info);
        try
        {
            var pixels = NativeMemory.AlignedAlloc((nuint)info.BytesSize64, HugePage);
            TakeHugePages(pixels, info.BytesSize64);
            return bitmap.InstallPixels(info, (nint)pixels, info.RowBytes, static (pixels, _) => NativeMemory.AlignedFree((void*)pixels));
        }
        catch (OutOfMemoryException)
        {
            return false;
        }
    }

    /// <summary>Gives freed memory back to the machine, where the C library would keep it for later.</summary>
    public static void Trim()
    {
        if (!canTrim)
            return;
        try
        {
            _ = malloc_trim(0);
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
    private static extern unsafe int madvise(void* start, nuint length, int advice);
}
