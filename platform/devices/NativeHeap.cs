using System.Runtime.InteropServices;

namespace Tessary.Platform.Devices;

/// <summary>The memory that native libraries, foremost the drawing, take and free.</summary>
internal static class NativeHeap
{
    private static bool canTrim = OperatingSystem.IsLinux();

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
}
