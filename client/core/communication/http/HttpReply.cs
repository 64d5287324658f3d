using System.Text;

namespace Tessary.Client.Core.Communication.Http;

/// <summary>A reply that arrived whole and in time, whatever its status.</summary>
public sealed class HttpReply(int statusCode, byte[] body)
{
    public int StatusCode => statusCode;

    /// <summary>The server's time.</summary>
    public DateTimeOffset? Date { get; init; }

    public byte[] Body => body;

    public string Text => Encoding.UTF8.GetString(body);

    public bool IsSuccess => statusCode is (>= 200 and <= 299) or 304;
}
