using System.Net;
using System.Text;

namespace Tessary.Client.Core.Communication.Http;

/// <summary>
/// Sends HTTP posts on worker threads and reports the replies on the main thread. Before a post is sent, the previous post to the
/// same address must have its reply, or must have been under way for a second. If the previous post fails during this time, the
/// waiting post is not sent either, so that the senders can repeat both in order.
/// </summary>
internal sealed class HttpPoster : IDisposable
{
    private const long LongestReply = 64 << 20;
    private static readonly TimeSpan LongestTurn = TimeSpan.FromSeconds(1);

    private readonly Dictionary<string, HttpClient> clientsByProxy = [];
    private readonly Dictionary<string, Place> latestByUrl = [];
    private volatile Task[] underWay = [];
    private Task earlierPosts = Task.CompletedTask;

    /// <summary>The number of unfinished posts. Can be read on any thread.</summary>
    public int UnderWay => underWay.Count(task => !task.IsCompleted);

    public bool IsIdle => UnderWay == 0;

    public static HttpPoster Current => Stage.Current.Get<HttpPoster>();

    /// <param name="completed">Called once, on the main thread. The reply is null if none has arrived.</param>
    public void Post(
        HttpPost post, IEnumerable<(string Name, string? Value)> headers, Uri? proxy, Action<HttpPost, HttpReply?>? completed)
    {
        var request = new HttpRequestMessage(HttpMethod.Post, (Uri?)null)
        {
            Content = new ByteArrayContent(Encoding.UTF8.GetBytes(post.Text)),
        };
        foreach (var (name, value) in headers)
            request.Headers.TryAddWithoutValidation(name, ToPrintableAscii(value ?? ""));

        var client = ClientFor(proxy);
        var mainThread = MainThreadQueueService.Instance;
        var earlier = earlierPosts;
        var ahead = latestByUrl.GetValueOrDefault(post.Url) is { CanBePassed: false } latest ? latest : null;
        var turn = Task.Run(() => WaitForTurn(earlier, ahead));
        var place = latestByUrl[post.Url] = new Place(post, turn);
        place.Exchange = Task.Run(async () =>
        {
            post.WasSent = await turn;
            var reply = post.WasSent ? await Exchange(client, request, post) : null;
            if (mainThread is null)
                return reply is not null;
            mainThread.Queue(() =>
            {
                place.IsReported = true;
                if (reply?.Date is { } date)
                    GameClock.CatchUpWith(date);
                completed?.Invoke(post, reply);
            });
            return reply is not null;
        });
        underWay = [.. underWay.Where(task => !task.IsCompleted), place.Exchange];
    }

    /// <summary>
    /// Delays all later posts, to any address, until the current posts are finished or the time limit has passed.
    /// </summary>
    public void LetEarlierPostsFinish(TimeSpan limit) =>
        earlierPosts = Task.WhenAny(Task.WhenAll(underWay), Task.Delay(limit));

    public void Dispose()
    {
        foreach (var client in clientsByProxy.Values)
            client.Dispose();
    }

    // Replaces characters that are not allowed in a header, because device names may contain any characters.
    private static string ToPrintableAscii(string text) => string.Concat(text.Select(c => c is >= ' ' and <= '~' ? c : '?'));

    /// <summary>
    /// Waits until a post may be sent. Returns false if the previous post to the same address has failed during this time.
    /// </summary>
    private static async Task<bool> WaitForTurn(Task earlierPosts, Place? ahead)
    {
        await earlierPosts;
        if (ahead is null)
            return true;
        await ahead.Turn;
        return await Task.WhenAny(ahead.Exchange, Task.Delay(LongestTurn)) != ahead.Exchange || await ahead.Exchange;
    }

    private static async Task<HttpReply?> Exchange(HttpClient client, HttpRequestMessage request, HttpPost post)
    {
        using var owned = request;
        try
        {
            using var timeout = new ResponseTimeout(post.Timeout);
            request.RequestUri = new Uri(post.Url);
            using var response = await client.SendAsync(request, timeout.Token);
            return new HttpReply((int)response.StatusCode,
                await response.Content.ReadAsByteArrayAsync(timeout.Token))
            { Date = response.Headers.Date };
        }
        catch (Exception)
        {
            // The connection has failed, the time limit has passed, or the address is invalid. In all cases, there is no reply.
            return null;
        }
    }

    private HttpClient ClientFor(Uri? proxy)
    {
        var key = proxy?.ToString() ?? "";
        if (clientsByProxy.TryGetValue(key, out var client))
            return client;

        var handler = new SocketsHttpHandler
        {
            UseProxy = proxy is not null,
            Proxy = new WebProxy(proxy),
            UseCookies = false,
            AutomaticDecompression = DecompressionMethods.All,
            PooledConnectionLifetime = TimeSpan.FromMinutes(10),
        };
        return clientsByProxy[key] = new HttpClient(handler)
        {
            Timeout = Timeout.InfiniteTimeSpan,
            MaxResponseContentBufferSize = LongestReply
        };
    }

    private sealed class Place(HttpPost post, Task<bool> turn)
    {
        public Task<bool> Turn => turn;

        /// <summary>The task that sends the post. Its result is true if a reply has arrived.</summary>
        public Task<bool> Exchange { get; set; } = Task.FromResult(true);

        /// <summary>Whether the sender has been told the outcome. Main thread only.</summary>
        public bool IsReported { private get; set; }

        /// <summary>Whether the next post can be sent without waiting for this one.</summary>
        public bool CanBePassed => IsReported || (Exchange.IsCompleted && !post.WasSent);
    }
}
