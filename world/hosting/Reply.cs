using System.Net;
using System.Text;

namespace Tessary.World.Hosting;

internal sealed record Reply(ReadOnlyMemory<byte> Body, HttpStatusCode Status = HttpStatusCode.OK)
{
    public static Reply NotFound { get; } = Empty(HttpStatusCode.NotFound);

    public string ContentType { get; init; } = "application/json; charset=utf-8";

    /// <summary>Which part of a file the body is.</summary>
    public string? ContentRange { get; init; }

    /// <summary>Takes the connection over in place of a body, as the socket does.</summary>
    public Func<Connection, Task>? Takeover { get; init; }

    public static Reply Empty(HttpStatusCode status) => new(default, status);

    public static Reply Of(AbstractVO record) => new(WireJson.Serialize(record));

    public static Reply Text(string text) => new(Encoding.UTF8.GetBytes(text)) { ContentType = "text/plain; charset=utf-8" };

    public Task SendAsync(Connection connection) =>
        Takeover is null ? connection.SendAsync(this, Body.Length) : Takeover(connection);

    /// <summary>All that goes before the body.</summary>
    public string Head(string? date, bool isLast) =>
        $"HTTP/1.1 {(int)Status} \r\nContent-Length: {Body.Length}\r\n" + Line("Content-Type", Body.IsEmpty ? null : ContentType)
        + Line("Content-Range", ContentRange) + Line("Date", date) + Line("Connection", isLast ? "close" : null) + "\r\n";

    private static string Line(string name, string? value) => value is null ? "" : $"{name}: {value}\r\n";
}
