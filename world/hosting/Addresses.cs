namespace Tessary.World.Hosting;

/// <summary>
/// The addresses of the servers that the client talks to. All share one port. The first segment of the path tells them apart:
/// "cdn", "socket", the id of a login server such as "de", or the id of a game server such as "de2".
/// </summary>
internal sealed class Addresses
{
    public const string ContentSegment = "cdn";
    public const string SocketSegment = "socket";

    public int Port { get; set; }

    public string Root => RootOf(Port);

    public string Content => $"{Root}/{ContentSegment}";

    public string Socket => $"ws://127.0.0.1:{Port}/{SocketSegment}";

    public static string RootOf(int port) => $"http://127.0.0.1:{port}";

    public string Market(string marketId) => $"{Root}/{marketId}";

    public string World(string worldId) => $"{Root}/{worldId}";
}
