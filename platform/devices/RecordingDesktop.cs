using System.Globalization;

namespace Tessary.Platform.Devices;

/// <summary>
/// The desktop of a program without a window. Its properties return what they were set to, and its methods only record each call.
/// </summary>
public sealed class RecordingDesktop : IDesktop
{
    public float Dpi { get; set; } = 96;

    public CultureInfo Language { get; set; } = CultureInfo.GetCultureInfo("en-US");

    public CultureInfo Formats => Language;

    public bool IsNetworkReachable { get; set; } = true;

    public string Clipboard { get; set; } = "";

    public List<string> OpenedAddresses { get; } = [];

    public List<(string Title, string Text)> Notifications { get; } = [];

    public bool Open(Uri address)
    {
        OpenedAddresses.Add(address.AbsoluteUri);
        return true;
    }

    public void Notify(string title, string text) => Notifications.Add((title, text));
}
