using System.Text;

namespace Tessary.Client.Core.Communication.Http;

/// <summary>A complete reply from a server, with any HTTP status.</summary>
public sealed class HttpReply(int statusCode, byte[] body)
{
    public int StatusCode => statusCode;

    /// <summary>When the server sent the reply, according to the server's clock.</summary>
    public DateTimeOffset? Date { get; init; }

    public byte[] Body => body;

    public string Text => Encoding.UTF8.GetString(body);

    public bool IsSuccess => statusCode is (>= 200 and <= 299) or 304;
}
