using System.Globalization;

namespace Tessary.Platform.Devices;

/// <summary>What a host knows of its surroundings and can do to them. Programs use it through <see cref="HostDevice"/>.</summary>
public interface IDesktop
{
    float Dpi { get; }

    CultureInfo Language { get; }

    bool IsNetworkReachable { get; }

    string Clipboard { get; set; }

    /// <summary>Hands a web address to the browser; false if that failed.</summary>
    bool Open(Uri address);

    void Notify(string title, string text);
}
