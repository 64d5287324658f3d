using System.Net.WebSockets;
using System.Text;
using Tessary.Api.Services;

namespace Tessary.World.Tests;

/// <summary>The client's end of the push channel, over which the world sends messages unasked.</summary>
public sealed class WireSocket(WireClient client) : IDisposable
{
    private readonly ClientWebSocket socket = new() { Options = { Proxy = null } };
    private readonly CancellationTokenSource patience = new(TimeSpan.FromMinutes(2));

    public WebSocketCloseStatus? CloseStatus => socket.CloseStatus;

    /// <summary>Opens the socket without sending anything.</summary>
    public static async Task<(WireSocket Socket, string Passcode)> OpenAsync(WireClient client)
    {
        var info = (await client.AskAsync(new RequestMobileServiceGetSocketInfo())).ResponseData;
        var opened = new WireSocket(client);
        await opened.socket.ConnectAsync(new Uri(info.url), opened.patience.Token);
        return (opened, info.token);
    }

    public static async Task<WireSocket> ConnectAsync(WireClient client)
    {
        var (socket, passcode) = await OpenAsync(client);
        await socket.SendAsync($"CONNECT\npasscode:{passcode}\naccept-version:1.2\nheart-beat:10000,10000\nreceipt:0\n\n\0");
        var greeting = await socket.ReceiveAsync() + await socket.ReceiveAsync();
        return greeting == "CONNECTED\nversion:1.2\nheart-beat:10000,10000\n\n\0RECEIPT\nreceipt-id:0\n\n\0"
            ? socket
            : throw new InvalidDataException(greeting);
    }

    public Task SendAsync(string text) =>
        socket.SendAsync(Encoding.UTF8.GetBytes(text), WebSocketMessageType.Text, true, patience.Token);

    /// <summary>Waits for the next message. Returns null once the world has closed the socket.</summary>
    public async Task<string?> ReceiveAsync()
    {
        using var text = new MemoryStream();
        var buffer = new byte[4096];
        WebSocketReceiveResult piece;
        do
        {
            piece = await socket.ReceiveAsync(buffer, patience.Token);
            text.Write(buffer, 0, piece.Count);
        }
        while (!piece.EndOfMessage);
        return piece.MessageType == WebSocketMessageType.Close ? null : Encoding.UTF8.GetString(text.ToArray());
    }

    /// <summary>
    /// Waits for the next batch of game messages. If the batch tells the client to send a request, sends the request and returns
    /// its answer. Ignores heartbeats and chat messages.
    /// </summary>
    public async Task<byte[]> ReceiveBatchAsync()
    {
        string? frame;
        do
            frame = await ReceiveAsync();
        while (frame == "\n" || frame?.Contains("\nX-SocketServer-Plugin:") == true);
        if (frame?.Split("\n\n", 2) is not [var head, [.. var body, '\0']]
            || !head.StartsWith("MESSAGE\n", StringComparison.Ordinal))
            throw new InvalidDataException(frame);
        return client.Decode(Encoding.UTF8.GetBytes(body))
            is [ResponseCallbackServiceCall { ResponseData.method: "updateEntityCultureEffect" }]
            ? await client.PostBatchAsync(client.Sign(new RequestCityInformationServiceGetCulture()))
            : Encoding.UTF8.GetBytes(body);
    }

    public void Dispose()
    {
        socket.Dispose();
        patience.Dispose();
    }
}
