using System.Net;
using System.Text;

namespace Tessary.Client.Core.Communication.Http;

/// <summary>The stage's HTTP connections. Posts run off the main thread and report on it.</summary>
internal sealed class HttpPoster : IDisposable
{
    private readonly Dictionary<string, HttpClient> clientsByProxy = [];
    private readonly List<Task> underWay = [];
    private Task earlierPosts = Task.CompletedTask;

    /// <summary>Whether no post is under way.</summary>
    public bool IsIdle => underWay.TrueForAll(task => task.IsCompleted);

    public static HttpPoster Current => Stage.Current.Get<HttpPoster>();

    /// <param name="completed">Called once, with no reply if none arrived; not at all once the stage has ended.</param>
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
        var turn = earlierPosts;
        var exchange = Task.Run(async () =>
        {
            await turn;
            var reply = await Exchange(client, request, post);
            if (completed is not null)
                mainThread?.Queue(() => completed(post, reply));
        });
        underWay.RemoveAll(task => task.IsCompleted);
        underWay.Add(exchange);
    }

    /// <summary>
    /// Posts overtake each other, but none made from now on leaves before those under way are over, or the time is up.
    /// </summary>
    public void LetEarlierPostsFinish(TimeSpan limit) =>
        earlierPosts = Task.WhenAny(Task.WhenAll(underWay), Task.Delay(limit));

    public void Dispose()
    {
        foreach (var client in clientsByProxy.Values)
            client.Dispose();
    }

    // Device names may hold anything; a header may not.
    private static string ToPrintableAscii(string text) => string.Concat(text.Select(c => c is >= ' ' and <= '~' ? c : '?'));

    private static async Task<HttpReply?> Exchange(HttpClient client, HttpRequestMessage request, HttpPost post)
    {
        using var owned = request;
        try
        {
            using var deadline = new CancellationTokenSource(post.Timeout);
            request.RequestUri = new Uri(post.Url);
            using var response = await client.SendAsync(request, deadline.Token);
            return new HttpReply((int)response.StatusCode, await response.Content.ReadAsByteArrayAsync(deadline.Token));
        }
        catch (Exception)
        {
            // A refused, broken or silent connection, or an address that is none: to the sender all mean that no reply came.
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
        return clientsByProxy[key] = new HttpClient(handler) { Timeout = Timeout.InfiniteTimeSpan };
    }
}
