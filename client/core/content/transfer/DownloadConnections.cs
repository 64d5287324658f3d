namespace Tessary.Client.Core.Content.Transfer;

/// <summary>The connections to the content network. Disposing this object aborts all running downloads.</summary>
internal sealed class DownloadConnections : IDisposable
{
    private volatile Task[] underWay = [];

    /// <summary>The number of unfinished downloads. Can be read on any thread.</summary>
    public int UnderWay => underWay.Count(task => !task.IsCompleted);

    /// <summary>How long a server may send nothing before the download fails. There is no limit for the whole download.</summary>
    public TimeSpan LongestSilence { get; set; } = TimeSpan.FromSeconds(10);

    public CancellationTokenSource Lifetime { get; } = new();

    // Content is not decompressed automatically, because ranges and sizes refer to the bytes as the server stores them.
    public HttpClient Client { get; } = new(new SocketsHttpHandler
    {
        UseProxy = false,
        UseCookies = false,
        PooledConnectionLifetime = TimeSpan.FromMinutes(10),
    })
    { Timeout = Timeout.InfiniteTimeSpan };

    public void Add(Task download) => underWay = [.. underWay.Where(task => !task.IsCompleted), download];

    public void Dispose()
    {
        Lifetime.Cancel();
        Client.Dispose();
    }
}
