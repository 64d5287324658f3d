using System.Buffers;
using System.Net.WebSockets;
using System.Text;
using System.Threading.Channels;

namespace Tessary.Client.Core.Communication.Socket.Transport;

/// <summary>
/// A WebSocket connection that runs on worker threads. Calls its callbacks on the main thread, in order, and never after
/// disposal.
/// </summary>
internal sealed class WebSocketLink : IDisposable
{
    public const int NoStatus = 1005;
    private const int LongestMessage = 16 << 20;
    private static readonly TimeSpan LongestClose = TimeSpan.FromSeconds(5);

    private readonly CancellationTokenSource lifetime = new();
    private readonly Channel<string> outgoing = Channel.CreateUnbounded<string>(new() { SingleReader = true });
    private readonly MainThreadQueueService? mainThread = MainThreadQueueService.Instance;
    private bool isDisposed;

    public required Action Opened { get; init; }

    public required Action<string> Received { get; init; }

    /// <summary>Called when the connection has ended with a closing handshake. Passes the closing code.</summary>
    public required Action<int> Closed { get; init; }

    /// <summary>
    /// Called when the connection has failed. The arguments are the HTTP status and a message. The status is
    /// <see cref="NoStatus"/> if the server has not answered.
    /// </summary>
    public required Action<int, string> Failed { get; init; }

    public void Open(Uri uri, SocketConfiguration configuration) => Task.Run(() => Run(uri, configuration));

    public bool Send(string text) => outgoing.Writer.TryWrite(text);

    /// <summary>
    /// Sends all waiting texts, then starts the closing handshake. Aborts the connection if the server does not answer in time.
    /// </summary>
    public void Close()
    {
        outgoing.Writer.TryComplete();
        lifetime.CancelAfter(LongestClose);
    }

    public void Dispose()
    {
        isDisposed = true;
        lifetime.Cancel();
    }

    private async Task Run(Uri uri, SocketConfiguration configuration)
    {
        using var socket = new ClientWebSocket { Options = { CollectHttpResponseDetails = true } };
        using var invoker = new HttpMessageInvoker(new SocketsHttpHandler
        {
            UseProxy = false,
            ConnectTimeout = TimeSpan.FromMilliseconds(Math.Max(1, configuration.ConnectionTimeoutInMilliseconds)),
        });
        try
        {
            foreach (var (name, value) in configuration.HandShakeHeaders)
                socket.Options.SetRequestHeader(name, value);
            using (var opening = CancellationTokenSource.CreateLinkedTokenSource(lifetime.Token))
            {
                opening.CancelAfter(configuration.TimeoutInMilliseconds);
                await socket.ConnectAsync(uri, invoker, opening.Token);
            }

            Report(Opened);
            var writing = Write(socket);
            await Read(socket);
            Close();
            await writing;
            var code = (int?)socket.CloseStatus ?? NoStatus;
            Report(() => Closed(code));
        }
        catch (Exception exception)
        {
            var status = socket.HttpStatusCode == 0 ? NoStatus : (int)socket.HttpStatusCode;
            Report(() => Failed(status, exception.Message));
        }
        finally
        {
            outgoing.Writer.TryComplete();
        }
    }

    private async Task Read(ClientWebSocket socket)
    {
        var message = new ArrayBufferWriter<byte>();
        while (await socket.ReceiveAsync(message.GetMemory(4096), lifetime.Token) is
            { MessageType: not WebSocketMessageType.Close } part)
        {
            message.Advance(part.Count);
            if (message.WrittenCount > LongestMessage)
                throw new InvalidDataException($"A message is longer than {LongestMessage} bytes.");
            if (!part.EndOfMessage)
                continue;

            if (part.MessageType == WebSocketMessageType.Text)
            {
                var text = Encoding.UTF8.GetString(message.WrittenSpan);
                Report(() => Received(text));
            }

            message.ResetWrittenCount();
        }
    }

    private async Task Write(ClientWebSocket socket)
    {
        try
        {
            await foreach (var text in outgoing.Reader.ReadAllAsync(lifetime.Token))
                await socket.SendAsync(Encoding.UTF8.GetBytes(text), WebSocketMessageType.Text, true, lifetime.Token);
            await socket.CloseOutputAsync(WebSocketCloseStatus.NormalClosure, null, lifetime.Token);
        }
        catch (Exception)
        {
            // Makes a running `Read` fail, so that `Run` reports the lost connection.
            socket.Abort();
        }
    }

    private void Report(Action happening) => mainThread?.Queue(() =>
    {
        if (!isDisposed)
            happening();
    });
}
