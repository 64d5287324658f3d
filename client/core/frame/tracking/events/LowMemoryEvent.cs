using System.Text.RegularExpressions;

namespace Tessary.Client.Core.Frame.Tracking.Events;

/// <param name="graphicsVersion">
/// The text that the graphics driver reports. If it contains an OpenGL version, such as "OpenGL ES 3.2", only that part is sent.
/// </param>
public sealed partial class LowMemoryEvent(int numberOfWarningsThisSession, GameStateId stateId, string graphicsVersion = "")
    : CustomEvent(
        "LowMemoryWarningReceived",
        ("warningsThisSession", numberOfWarningsThisSession),
        ("totalDeviceMemory", Stage.Current.Get<HostDevice>().MemoryMegabytes),
        ("deviceGraphicsVersion", Shortened(graphicsVersion)),
        ("gameState", stateId.ToString()))
{
    private static string Shortened(string version) =>
        OpenGLVersion().Match(version) is { Success: true } match ? match.Value : version;

    [GeneratedRegex(@"OpenGL.*?(\d+)\.(\d+)")]
    private static partial Regex OpenGLVersion();
}
