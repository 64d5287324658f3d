using System.Text.RegularExpressions;

namespace Tessary.Client.Core.Frame.Tracking.Events;

/// <param name="graphicsVersion">
/// The version that the graphics driver reports. A longer text is shortened to, for example, "OpenGL ES 3.2".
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
