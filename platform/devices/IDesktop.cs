using System.Globalization;

namespace Tessary.Platform.Devices;

/// <summary>
/// The user's desktop: its settings, clipboard, browser and notifications. Programs use it through <see cref="HostDevice"/>.
/// </summary>
public interface IDesktop
{
    float Dpi { get; }

    CultureInfo Language { get; }

    /// <summary>
    /// The user's own way of writing numbers and dates. On Windows, its country can differ from that of the language.
    /// </summary>
    CultureInfo Formats { get; }

    bool IsNetworkReachable { get; }

    string Clipboard { get; set; }

    /// <summary>Opens a web address in the browser. False if that failed.</summary>
    bool Open(Uri address);

    void Notify(string title, string text);
}
