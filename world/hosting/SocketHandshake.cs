using System.Security.Cryptography;
using System.Text;

namespace Tessary.World.Hosting;

/// <summary>How a request turns its connection into a WebSocket.</summary>
internal static class SocketHandshake
{
    private const int KeyBytes = 16;

    // Every server adds it, to show that it knows the protocol.
    private const string Signature = "258EAFA5-E914-47DA-95CA-C5AB0DC85B11";

    /// <summary>The head that accepts the socket, or null if the request is not one for it.</summary>
    public static string? Answer(Request request) =>
        request is { Method: "GET", Body: [] }
        && request.Lists("Connection", "upgrade") && request.Lists("Upgrade", "websocket")
        && request["Sec-WebSocket-Version"] == "13"
        && request["Sec-WebSocket-Key"] is { } key
        && Convert.TryFromBase64String(key, stackalloc byte[KeyBytes], out var length) && length == KeyBytes
            ? "HTTP/1.1 101 Switching Protocols\r\nConnection: Upgrade\r\nUpgrade: websocket\r\nSec-WebSocket-Accept: "
                + Convert.ToBase64String(SHA1.HashData(Encoding.ASCII.GetBytes(key + Signature))) + "\r\n\r\n"
            : null;
}
