using System.Runtime.InteropServices;

namespace Tessary.Platform.Devices;

/// <summary>Controls the memory that native libraries, above all Skia, allocate and free.</summary>
internal static class NativeHeap
{
    private const int TrimThreshold = -1, MmapThreshold = -3, LargeBlock = 256 << 10;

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
}
