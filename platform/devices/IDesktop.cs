using System.Globalization;

namespace Tessary.Platform.Devices;

/// <summary>
/// The user's desktop: its settings, clipboard, browser and notifications. Programs use it through <see cref="HostDevice"/>.
/// </summary>
public interface IDesktop
{
    float Dpi { get; }

    CultureInfo Language { get; }

    bool IsNetworkReachable { get; }

    string Clipboard { get; set; }

    /// <summary>Opens a web address in the browser. False if that failed.</summary>
    bool Open(Uri address);

    void Notify(string title, string text);
}
