using System.Globalization;
using System.Runtime.InteropServices;

namespace Tessary.Platform.Devices;

/// <summary>
/// The machine the program runs on; a stage service. Without a window nothing here reaches outside the process.
/// </summary>
public sealed class HostDevice
{
    /// <summary>The <see cref="Dpi"/> of a desktop that is not scaled.</summary>
    public const float PlainDpi = 96;

    private readonly string dataFolder = Stage.Current.DataFolder;

    /// <summary>
    /// The desktop around the program: a <see cref="RecordingDesktop"/> unless a window host has put the real one.
    /// </summary>
    public IDesktop Desktop { get; set; } = new RecordingDesktop();

    /// <summary>"Linux", "Windows" or "macOS".</summary>
    public string SystemName => OperatingSystem.IsWindows() ? "Windows" : OperatingSystem.IsMacOS() ? "macOS" : "Linux";

    /// <summary>Numbers with points between them.</summary>
    public string SystemVersion => Environment.OSVersion.Version.ToString(3);

    /// <summary>The system in its own words, for people to read.</summary>
    public string SystemDescription => RuntimeInformation.OSDescription;

    /// <summary>The kind of machine, such as "Linux X64"; nothing that tells one machine from another.</summary>
    public string Model => $"{SystemName} {RuntimeInformation.OSArchitecture}";

    /// <summary>What draws, such as "OpenGL 4.6 (Core Profile) Mesa 24"; empty where the processor does.</summary>
    public string GraphicsVersion { get; set; } = "";

    /// <summary>The memory this process could use at most.</summary>
    public int MemoryMegabytes => (int)(GC.GetGCMemoryInfo().TotalAvailableMemoryBytes >> 20);

    /// <summary>The user's language and region; American English where the system names none.</summary>
    public CultureInfo Language => Desktop.Language;

    /// <summary>Pixels per inch, as the desktop's scaling implies: 96 at 100%. Always above 0.</summary>
    public float Dpi => Desktop.Dpi > 0 ? Desktop.Dpi : PlainDpi;

    /// <summary>Whether there is any network; no promise that a server answers.</summary>
    public bool IsNetworkReachable => Desktop.IsNetworkReachable;

    /// <summary>The text on the clipboard; empty if it holds none.</summary>
    public string Clipboard
    {
        get => Desktop.Clipboard;
        set => Desktop.Clipboard = value;
    }

    /// <summary>Keeps the screen from going to sleep while set.</summary>
    public bool KeepScreenAwake { get; set; }

    /// <summary>The most frames a second that a window shows; 0 for as many as the display does.</summary>
    public int TargetFrameRate { get; set; }

    /// <summary>
    /// Whether the player waits for something that takes many short frames. The frames then follow each other at once, and only
    /// as many are drawn as the display has time for.
    /// </summary>
    public bool IsLoading { get; set; }

    /// <summary>Whether the window fills the screen. The user can switch it too.</summary>
    public bool IsFullScreen { get; set; }

    /// <summary>Answers for the system while it is set, so that tests can fill the disk.</summary>
    public long? PretendedFreeDiskBytes { get; set; }

    /// <summary>The bytes that can still be written to the data folder; null if the system does not say.</summary>
    public long? FreeDiskBytes()
    {
        if (PretendedFreeDiskBytes is { } pretended)
            return pretended;
        var folder = new DirectoryInfo(dataFolder);
        while (folder is { Exists: false, Parent: { } parent })
            folder = parent;
        try
        {
            return new DriveInfo(folder.FullName).AvailableFreeSpace;
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException or ArgumentException)
        {
            return null;
        }
    }

    /// <summary>Opens an http or https address in the user's browser. Anything else is refused with a log line.</summary>
    public bool OpenAddress(string? address)
    {
        if (Uri.TryCreate(address, UriKind.Absolute, out var uri) && uri.Scheme is "http" or "https")
            return Desktop.Open(uri);
        Log.Warning("An address was not opened: only http and https addresses are.");
        return false;
    }

    /// <summary>Tells the user something through the desktop, also while the window is hidden.</summary>
    public void Notify(string title, string text) => Desktop.Notify(title, text);
}
