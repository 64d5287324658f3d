namespace Tessary.Client.Core.Content.Transfer;

/// <summary>The connections to the content network; a stage service, whose end cuts off whatever is under way.</summary>
internal sealed class DownloadConnections : IDisposable
{
    /// <summary>
    /// The real time that a server may send nothing for. A transfer as a whole has no limit: files can be large.
    /// </summary>
    public TimeSpan LongestSilence { get; set; } = TimeSpan.FromSeconds(10);

    public CancellationTokenSource Lifetime { get; } = new();

    // No decompression: ranges and sizes count the bytes of the file itself.
    public HttpClient Client { get; } = new(new SocketsHttpHandler
    {
        UseProxy = false,
        UseCookies = false,
        PooledConnectionLifetime = TimeSpan.FromMinutes(10),
    })
    { Timeout = Timeout.InfiniteTimeSpan };

    public void Dispose()
    {
        Lifetime.Cancel();
        Client.Dispose();
    }
}
