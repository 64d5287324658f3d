namespace Tessary.Client.Core.Frame.Web;

/// <summary>
/// A running web request. Read the reply once <see cref="IsDone"/> is true. A failure sets <see cref="Error"/> and throws no
/// exception.
/// </summary>
public sealed class WebRequestOperation : Wait
{
    private const int MostReserved = 16 << 20, LongestReply = 128 << 20;

    private readonly Task exchange;

    internal WebRequestOperation(HttpRequestMessage request, TimeSpan timeout)
    {
        var client = Stage.Current.Get<Connections>().Client;
        exchange = Task.Run(() => Exchange(client, request, timeout));
    }

    public override bool IsDone => exchange.IsCompleted;

    /// <summary>0 if no complete reply arrived.</summary>
    public int StatusCode { get; private set; }

    public byte[] Body { get; private set; } = [];

    /// <summary>Describes the error, or null after a success. Every status outside 200 to 299 is an error.</summary>
    public string? Error { get; private set; }

    private async Task Exchange(HttpClient client, HttpRequestMessage request, TimeSpan timeout)
    {
        using var owned = request;
        try
        {
            using var responseTimeout = new ResponseTimeout(timeout);
            using var response = await client.SendAsync(request, HttpCompletionOption.ResponseHeadersRead, responseTimeout.Token);
            Body = await Read(response.Content, responseTimeout.Token);
            StatusCode = (int)response.StatusCode;
            Error = response.IsSuccessStatusCode ? null : $"HTTP {StatusCode}";
        }
        catch (Exception exception)
        {
            Error = exception is OperationCanceledException ? "Request aborted" : exception.Message;
        }
    }

    // If the length is known and not too large, reads the body directly into the result. This avoids a second copy.
    private static async Task<byte[]> Read(HttpContent content, CancellationToken deadline)
    {
        if (content.Headers.ContentLength is not { } length || length > MostReserved)
        {
            // Limits the length, because a small compressed body may unpack to gigabytes.
            await content.LoadIntoBufferAsync(LongestReply, deadline);
            return await content.ReadAsByteArrayAsync(deadline);
        }

        var body = new byte[length];
        await using var stream = await content.ReadAsStreamAsync(deadline);
        await stream.ReadExactlyAsync(body, deadline);
        return body;
    }

    private sealed class Connections : IDisposable
    {
        public HttpClient Client { get; } = new(new SocketsHttpHandler
        {
            UseProxy = false,
            UseCookies = false,
            AutomaticDecompression = System.Net.DecompressionMethods.All,
            PooledConnectionLifetime = TimeSpan.FromMinutes(10),
        })
        { Timeout = Timeout.InfiniteTimeSpan };

        public void Dispose() => Client.Dispose();
    }
}
