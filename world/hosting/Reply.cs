using System.Text;
using Microsoft.AspNetCore.Http;

namespace Tessary.World.Hosting;

internal sealed record Reply(ReadOnlyMemory<byte> Body, int Status = StatusCodes.Status200OK)
{
    private const int PieceSize = 1 << 16;

    public static Reply NotFound { get; } = Empty(StatusCodes.Status404NotFound);

    public string ContentType { get; init; } = "application/json; charset=utf-8";

    /// <summary>The Content-Range header, if the body is only a part of a file.</summary>
    public string? ContentRange { get; init; }

    /// <summary>Handles the connection instead of sending a body. Used for WebSocket connections.</summary>
    public RequestDelegate? Takeover { get; init; }

    public static Reply Empty(int status) => new(default, status);

    public static Reply Of(AbstractVO record) => new(WireJson.Serialize(record));

    public static Reply Text(string text) => new(Encoding.UTF8.GetBytes(text)) { ContentType = "text/plain; charset=utf-8" };

    public async Task SendAsync(HttpContext context)
    {
        if (Takeover is not null)
        {
            await Takeover(context);
            return;
        }

        await SendBeginningAsync(context, Body.Length);
    }

    /// <summary>Announces the length of the whole body, but sends only its first <paramref name="length"/> bytes.</summary>
    public async Task SendBeginningAsync(HttpContext context, int length)
    {
        context.Response.StatusCode = Status;
        context.Response.Headers.ContentRange = ContentRange;
        if (Body.IsEmpty)
            return;
        context.Response.ContentType = ContentType;
        context.Response.ContentLength = Body.Length;

        // Writes the body in small pieces. Otherwise, the server would first copy the whole body.
        for (var start = 0; start < length; start += PieceSize)
            await context.Response.Body.WriteAsync(Body[start..Math.Min(start + PieceSize, length)], context.RequestAborted);
    }
}
