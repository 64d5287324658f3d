namespace Tessary.Platform.Windowing;

/// <summary>
/// Tells whether it is worth asking OpenGL for a graphics card. Where there is none, OpenGL loads tens of megabytes to say so,
/// and keeps them.
/// </summary>
internal static class GraphicsCard
{
    // The device files of graphics drivers for Linux, the proprietary ones, those of small boards and that of Windows included.
    private static readonly string[] Devices =
        ["dri/*", "nvidia*", "nvhost*", "nvgpu*", "nvmap", "mali*", "kgsl*", "pvr*", "galcore", "dxg", "ati*", "fglrx*"];

    /// <summary>False only where there is certainly none.</summary>
    public static bool MayExist() =>
        !OperatingSystem.IsLinux() || MayExist("/dev", Environment.GetEnvironmentVariable("DISPLAY"));

    /// <param name="devices">The folder of the system's devices.</param>
    /// <param name="display">The X server. One on another machine draws with the card of that machine.</param>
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
