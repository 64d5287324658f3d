using System.Globalization;
using System.Runtime.InteropServices;

namespace Tessary.Platform.Devices;

/// <summary>
/// The machine on which the program runs. Without a window, as in tests, the user's real clipboard, browser and notifications are
/// never used.
/// </summary>
public sealed class HostDevice
{
    /// <summary>The <see cref="Dpi"/> of a desktop that is not scaled.</summary>
    public const float PlainDpi = 96;

    private readonly string dataFolder = Stage.Current.DataFolder;

    /// <summary>
    /// The user's desktop. A program without a window has a <see cref="RecordingDesktop"/> instead, which only records all calls.
    /// </summary>
    public IDesktop Desktop { get; set; } = new RecordingDesktop();

    /// <summary>"Linux", "Windows" or "macOS".</summary>
    public string SystemName => OperatingSystem.IsWindows() ? "Windows" : OperatingSystem.IsMacOS() ? "macOS" : "Linux";

    /// <summary>Numbers with points between them, such as "10.0.19045".</summary>
    public string SystemVersion => Environment.OSVersion.Version.ToString(3);

    /// <summary>The name and version of the system, as a text for people to read.</summary>
    public string SystemDescription => RuntimeInformation.OSDescription;

    /// <summary>The kind of machine, such as "Linux X64". Many machines share the same text, so it identifies nobody.</summary>
    public string Model => $"{SystemName} {RuntimeInformation.OSArchitecture}";

    /// <summary>
    /// The graphics driver, such as "OpenGL 4.6 (Core Profile) Mesa 24". Empty if the processor does the drawing.
    /// </summary>
    public string GraphicsVersion { get; set; } = "";

    /// <summary>The most memory that this process can use.</summary>
    public int MemoryMegabytes => (int)(GC.GetGCMemoryInfo().TotalAvailableMemoryBytes >> 20);

    /// <summary>The user's language and region; American English if the system names none.</summary>
    public CultureInfo Language => Desktop.Language;

    /// <inheritdoc cref="IDesktop.Formats"/>
    public CultureInfo Formats => Desktop.Formats;

    /// <summary>Pixels per inch, calculated from the desktop's scaling: 96 at 100%. Always above 0.</summary>
    public float Dpi => Desktop.Dpi > 0 ? Desktop.Dpi : PlainDpi;

    /// <summary>Whether the machine is connected to a network. A server may still be out of reach.</summary>
    public bool IsNetworkReachable => Desktop.IsNetworkReachable;

    /// <summary>The text on the clipboard; empty if it holds none.</summary>
    public string Clipboard
    {
        get => Desktop.Clipboard;
        set => Desktop.Clipboard = value;
    }

    /// <summary>While true, the screen does not go to sleep.</summary>
    public bool KeepScreenAwake { get; set; }

    /// <summary>The highest number of frames per second that a window shows. At 0, this property sets no limit.</summary>
    public int TargetFrameRate { get; set; }

    /// <summary>
    /// Whether the player is waiting for work that is spread over many frames, such as loading. The frames then follow each other
    /// almost without a pause, and only some of them are drawn.
    /// </summary>
    public bool IsLoading { get; set; }

    /// <summary>Whether the window fills the screen. The user can switch it too.</summary>
    public bool IsFullScreen { get; set; }

    /// <summary>
    /// If set, <see cref="FreeDiskBytes"/> returns this number instead of the real one. Tests use it to simulate a full disk.
    /// </summary>
    public long? PretendedFreeDiskBytes { get; set; }

    /// <summary>How many bytes can still be written to the data folder. Null if the system does not tell.</summary>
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

    /// <summary>Opens an http or https address in the user's browser. Refuses any other address, and logs a warning.</summary>
    public bool OpenAddress(string? address)
    {
        if (Uri.TryCreate(address, UriKind.Absolute, out var uri) && uri.Scheme is "http" or "https")
            return Desktop.Open(uri);
        Log.Warning("An address was not opened: only http and https addresses are.");
        return false;
    }

    /// <summary>Flashes the window. On Linux and macOS, also shows a notification on the desktop.</summary>
    public void Notify(string title, string text) => Desktop.Notify(title, text);
}
