namespace Tessary.Platform.Windowing;

/// <summary>
/// Checks whether the machine may have a graphics card, without loading OpenGL. On a machine without a card, OpenGL would occupy
/// tens of megabytes for nothing, and never free them.
/// </summary>
internal static class GraphicsCard
{
    // The files that graphics drivers create in /dev on Linux. Most drivers create files in dri. The drivers of some
    // manufacturers, and those for small boards, create other files. When Linux runs inside Windows, dxg is the graphics card.
    private static readonly string[] Devices =
        ["dri/*", "nvidia*", "nvhost*", "nvgpu*", "nvmap", "mali*", "kgsl*", "pvr*", "galcore", "dxg", "ati*", "fglrx*"];

    /// <summary>Returns false only if there is certainly no graphics card.</summary>
    public static bool MayExist() =>
        !OperatingSystem.IsLinux() || MayExist("/dev", Environment.GetEnvironmentVariable("DISPLAY"));

    /// <param name="devices">The folder of the system's devices.</param>
    /// <param name="display">
    /// The address of the X server. A server on another machine draws with the graphics card of that machine.
    /// </param>
    internal static bool MayExist(string devices, string? display)
    {
        if (!string.IsNullOrEmpty(display) && display[0] != ':')
            return true;
        try
        {
            return Array.Exists(Devices, name => IsThere(devices, name));
        }
        catch (UnauthorizedAccessException)
        {
            return true;
        }
    }

    private static bool IsThere(string devices, string name)
    {
        var folder = Path.Combine(devices, Path.GetDirectoryName(name)!);
        return Directory.Exists(folder) && Directory.EnumerateFileSystemEntries(folder, Path.GetFileName(name)).Any();
    }
}
