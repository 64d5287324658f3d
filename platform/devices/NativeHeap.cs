using System.Runtime.InteropServices;

namespace Tessary.Platform.Devices;

/// <summary>The memory that native libraries, foremost the drawing, take and free.</summary>
internal static class NativeHeap
{
    private const int TrimThreshold = -1, MmapThreshold = -3, LargeBlock = 256 << 10;

    private static bool canTrim = OperatingSystem.IsLinux();

    /// <summary>
    /// From now on gives large blocks pages of their own, which return to the system when the block is freed. The C library would
    /// otherwise soon put large blocks between small ones that stay, and hardly a page would ever be free again.
    /// </summary>
    public static void SeparateLargeBlocks() => Guarded(static () =>
    {
        _ = mallopt(MmapThreshold, LargeBlock);

        // Limits how much freed memory is kept for later. By itself the limit grows with the blocks that were freed.
        _ = mallopt(TrimThreshold, LargeBlock);
    });

    /// <summary>Gives freed memory back to the machine, where the C library would keep it for later.</summary>
    public static void Trim() => Guarded(static () => _ = malloc_trim(0));

    // Does nothing where the C library lacks these functions, as some do.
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
}
