using System.Net.Sockets;
using System.Text;
using System.Text.RegularExpressions;

namespace Tessary.World.Tests;

/// <summary>What the world answers to bytes that no proper client sends, or that it sends in another manner than ours.</summary>
public sealed partial class ConnectionTests() : WorldTest(StartingWorld.Fresh)
{
    private const string Get = "GET /en HTTP/1.1\r\n", Host = "Host: localhost\r\n", Next = $"{Get}{Host}\r\n",
        Last = $"{Get}{Host}Connection: close\r\n\r\n",
        Post = $"POST /en/mobile/mobilemaster/ab-split HTTP/1.1\r\n{Host}", Chunked = "Transfer-Encoding: chunked\r\n\r\n",
        Socket = $"GET /socket HTTP/1.1\r\n{Host}Upgrade: websocket\r\nSec-WebSocket-Version: 13\r\n",
        Key = "Sec-WebSocket-Key: dGhlIHNhbXBsZSBub25jZQ==\r\n";

    /// <summary>
    /// Behind each request comes an ordinary one. After a refusal it must stay unread: it may be what somebody else has hidden.
    /// </summary>
    private static readonly (string Request, string Answers)[] Cases =
    [
        (Next, "200 200"),
        ($"{Get}{Host}X:\r\nY: \t a\tb \r\n\r\n", "200 200"),
        ($"{Get}{Host}Connection: Close\r\n\r\n", "200"),
        ("GET /en HTTP/1.0\r\nHost: 127.0.0.1:80\r\n\r\n", "200"),
        ($"HEAD /en1/update-in-progress HTTP/1.1\r\n{Host}\r\n", "200 200"),
        ($"PUT /en HTTP/1.1\r\n{Host}Content-Length: 5\r\n\r\nGET /", "404 200"),
        ($"POST / HTTP/1.1\r\n{Host}\r\n", "404 200"),

        // How far the body reaches.
        ($"{Post}\r\n", "200 200"),
        ($"{Post}Content-Length: 2\r\n\r\n{{}}", "200 200"),
        ($"{Post}Content-Length: 2\r\nContent-Length: 2\r\n\r\n{{}}", "400"),
        ($"{Post}Content-Length: 2,2\r\n\r\n{{}}", "400"),
        ($"{Post}Content-Length: -2\r\n\r\n{{}}", "400"),
        ($"{Post}Content-Length: 0x2\r\n\r\n{{}}", "400"),
        ($"{Post}Content-Length:\r\n\r\n{{}}", "400"),
        ($"{Post}Content-Length: 18446744073709551618\r\n\r\n{{}}", "400"),
        ($"{Post}Content-Length: 262144\r\n\r\n{{}}{new string(' ', 262_142)}", "200 200"),
        ($"{Post}Content-Length: 262145\r\n\r\n{{}}{new string(' ', 262_143)}", "413"),
        ($"{Post}{Chunked}1\r\n{{\r\n01;a=b\r\n}}\r\n0\r\nX: y\r\n\r\n", "200 200"),
        ($"{Post}Content-Length: 2\r\n{Chunked}2\r\n{{}}\r\n0\r\n\r\n", "200"),
        ($"{Post}Transfer-Encoding: identity\r\n\r\n{{}}", "400"),
        ($"{Post}{Chunked}+2\r\n{{}}\r\n0\r\n\r\n", "400"),
        ($"{Post}{Chunked}\r\n{{}}\r\n0\r\n\r\n", "400"),
        ($"{Post}{Chunked}2\n{{}}\r\n0\r\n\r\n", "400"),
        ($"{Post}{Chunked}2\r\n{{}}x\r\n0\r\n\r\n", "400"),
        ($"{Post}{Chunked}40000\r\n{{}}{new string(' ', 262_142)}\r\n1\r\n \r\n0\r\n\r\n", "413"),

        // Where a line or a name ends.
        ($"{Get}{Host}X: y\nOrigin: z\r\n\r\n", "403 200"),
        ($"{Get}{Host}X: y\rOrigin: z\r\n\r\n", "400"),
        ($"{Get}{Host}X: y\0\r\n\r\n", "400"),
        ($"{Get}{Host}X: y\r\n Origin: z\r\n\r\n", "400"),
        ($"{Get}{Host}Origin : z\r\n\r\n", "400"),
        ($"{Get}{Host}Origin\r\n\r\n", "400"),
        ($"{Get}{Host}: z\r\n\r\n", "400"),
        ($"GET  /en HTTP/1.1\r\n{Host}\r\n", "400"),
        ($"GET /en HTTP/2.0\r\n{Host}\r\n", "505"),
        ($"GET /en\r\n{Host}\r\n", "400"),
        ($"{Get}{Host}X: {new string('y', 32_768)}\r\n\r\n", "431"),
        ($"{Get}{Host}{string.Concat(Enumerable.Range(0, 100).Select(each => $"X{each}: y\r\n"))}\r\n", "431"),

        // Whom it is meant for.
        ($"{Get}\r\n", "400"),
        ($"{Get}{Host}{Host}\r\n", "400"),
        ($"{Get}Host: localhost:80\r\nHost: page.example\r\n\r\n", "400"),
        ($"{Get}Host: localhost:80:page.example\r\n\r\n", "400"),
        ($"{Get}Host: localhost:page.example\r\n\r\n", "400"),
        ($"{Get}Host: localhost@page.example\r\n\r\n", "400"),
        ($"{Get}{Host}oRiGiN:\r\n\r\n", "403 200"),
        ("GET /en HTTP/1.0\r\n\r\n", "403"),
        ($"GET http://localhost/en HTTP/1.1\r\n{Host}\r\n", "200 200"),
        ($"GET http://page.example/en HTTP/1.1\r\n{Host}\r\n", "400"),
        ($"GET http://localhost.page.example/en HTTP/1.1\r\n{Host}\r\n", "400"),
        ("GET http://localhost/en HTTP/1.1\r\nHost: page.example\r\n\r\n", "400"),
        ($"GET en HTTP/1.1\r\n{Host}\r\n", "405"),
        ($"GET /%65n?x=/ HTTP/1.1\r\n{Host}\r\n", "200 200"),
        ($"GET /en1%2Fupdate-in-progress HTTP/1.1\r\n{Host}\r\n", "404 200"),
        ($"GET /en%00 HTTP/1.1\r\n{Host}\r\n", "400"),

        // Sockets.
        ($"{Socket}Connection: Upgrade\r\n\r\n", "400 200"),
        ($"{Socket}Connection: Upgrade\r\nSec-WebSocket-Key: short\r\n\r\n", "400 200"),
        ($"{Socket.Replace("13", "8")}Connection: Upgrade\r\n{Key}\r\n", "400 200"),
        ($"{Socket}{Key}\r\n", "400 200"),
    ];

    [Fact]
    public async Task A_request_is_answered_only_if_there_is_one_way_to_read_it()
    {
        var answers = await Task.WhenAll(Cases.Select(each => AskAsync(each.Request + Last)));

        Assert.Equal(Cases, Cases.Zip(answers, (each, answer) => (each.Request, string.Join(' ', Statuses(answer)))));
    }

    [Fact]
    public async Task It_makes_no_difference_how_the_network_cuts_requests_into_pieces()
    {
        var requests = $"{Next}{Post}Content-Length: 2\r\n\r\n{{}}{Post}{Chunked}1\r\n{{\r\n1\r\n}}\r\n0\r\n\r\n{Last}";

        Assert.Equal(["200", "200", "200", "200"], Statuses(await AskAsync(requests, pieces: 1)));
    }

    [Fact]
    public async Task A_client_that_asks_whether_its_body_is_wanted_gets_a_word()
    {
        using var client = Connect();
        var stream = client.GetStream();
        await stream.WriteAsync(Encoding.Latin1.GetBytes(
            $"{Post}Content-Length: 2\r\nConnection: close\r\nExpect: 100-continue\r\n\r\n"));

        var word = new byte["HTTP/1.1 100 Continue\r\n\r\n".Length];
        await stream.ReadExactlyAsync(word);
        Assert.Equal("HTTP/1.1 100 Continue\r\n\r\n", Encoding.Latin1.GetString(word));

        await stream.WriteAsync("{}"u8.ToArray());
        Assert.Equal(["200"], Statuses(await new StreamReader(stream).ReadToEndAsync()));
    }

    [Fact]
    public async Task A_reply_that_breaks_off_has_announced_the_whole()
    {
        World.Assets.Publish("file", "abcd"u8.ToArray());
        World.Faults.BreakOff("/file");

        var answer = await AskAsync($"GET /cdn/files/file HTTP/1.1\r\n{Host}\r\n{Next}");

        Assert.Contains("\r\nContent-Length: 4\r\n", answer);
        Assert.EndsWith("\r\n\r\nab", answer);
    }

    private static IEnumerable<string> Statuses(string answer) =>
        StatusLine().Matches(answer).Select(each => each.Groups[1].Value);

    [GeneratedRegex("HTTP/1.1 ([0-9]+) ")]
    private static partial Regex StatusLine();

    private TcpClient Connect() => new("127.0.0.1", new Uri(World.Address).Port);

    /// <summary>All that the world sends until it closes the connection.</summary>
    private async Task<string> AskAsync(string requests, int pieces = int.MaxValue)
    {
        using var client = Connect();
        client.NoDelay = true;
        var stream = client.GetStream();
        using var answer = new MemoryStream();
        try
        {
            foreach (var piece in Encoding.Latin1.GetBytes(requests).Chunk(pieces))
                await stream.WriteAsync(piece);
            await stream.CopyToAsync(answer);
        }
        catch (IOException)
        {
            // The world has closed the connection before it had read everything.
        }

        return Encoding.Latin1.GetString(answer.ToArray());
    }
}
