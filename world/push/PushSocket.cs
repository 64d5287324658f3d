using System.Net.WebSockets;
using System.Text;
using System.Threading.Channels;
using Tessary.World.Accounts;
using Tessary.World.Faults;

namespace Tessary.World.Push;

/// <summary>One client's STOMP connection.</summary>
internal sealed class PushSocket(
    WebSocket socket, Func<string?, GameSession?> authenticate, FaultSwitches faults, TimeProvider clock)
{
    private const int HeartBeatMilliseconds = 10_000;
    private const int MaxFrameBytes = 16 * 1024;
    private const int MaxQueuedFrames = 1024;
    private static readonly TimeSpan LoginTimeout = TimeSpan.FromSeconds(15);
    private static readonly byte[] HeartBeat = [(byte)'\n'];

    private readonly Channel<byte[]> outbox = Channel.CreateBounded<byte[]>(MaxQueuedFrames);
    private WebSocketCloseStatus closeStatus = WebSocketCloseStatus.NormalClosure;
    private ITimer? heart;
    private bool isLeaving;
    private int messageCount;

    /// <summary>Called with the frame that logs the client in, and with its later SUBSCRIBE and SEND frames.</summary>
    public Action<GameSession, Frame>? Received { get; init; }

    /// <summary>Null until a CONNECT frame has shown a valid passcode.</summary>
    public GameSession? Session { get; private set; }

    /// <summary>
    /// Whether the connection is open. A lost connection still counts as open until <see cref="RunAsync"/> notices the loss.
    /// </summary>
    public bool IsOpen => !isLeaving && socket.State == WebSocketState.Open;

    public async Task RunAsync(CancellationToken aborted)
    {
        // Uses the machine's clock, because a test may set the world's clock forward while a client is still connecting.
        using var loginTimer = new Timer(_ => DropIfNotLoggedIn(), null, LoginTimeout, Timeout.InfiniteTimeSpan);
        try
        {
            await Task.WhenAll(ReadAsync(aborted), WriteAsync(aborted));
        }
        catch (WebSocketException)
        {
            // The client has gone without closing the socket. That is not an error.
        }
    }

    /// <summary>Sends a batch of responses. The client accepts them even if it has not subscribed to anything.</summary>
    public void SendBatch(byte[] batch) => Send(Frame.Write(
        "MESSAGE",
        [("subscription", "sub-0"), ("destination", "/queue/"), ("message-id", $"{Interlocked.Increment(ref messageCount)}")],
        batch));

    public void SendFrame(PluginFrame frame, byte[] body) => Send(Frame.Write(
        "MESSAGE",
        [
            ("subscription", "sub-0"), ("destination", "/queue/"), ("message-id", $"{Interlocked.Increment(ref messageCount)}"),
            (PluginFrame.PluginHeader, frame.Plugin), (PluginFrame.MethodHeader, frame.Method),
            (PluginFrame.TopicHeader, frame.Topic == "" ? null : frame.Topic), ("X-UUID", frame.Id),
            ("content-length", $"{body.Length}"),
        ],
        body));

    public void Drop() => socket.Abort();

    private void DropIfNotLoggedIn()
    {
        if (Session is null)
            Drop();
    }

    private async Task ReadAsync(CancellationToken aborted)
    {
        var buffer = new byte[MaxFrameBytes];
        var length = 0;
        try
        {
            // Keeps reading after the close frame was sent, until the client has answered it.
            while (await socket.ReceiveAsync(buffer.AsMemory(length), aborted)
                is { MessageType: not WebSocketMessageType.Close } piece)
            {
                length += piece.Count;
                if (!piece.EndOfMessage && length < buffer.Length)
                    continue;
                if (!piece.EndOfMessage)
                    Leave(WebSocketCloseStatus.MessageTooBig);
                else if (!isLeaving)
                    Receive(Encoding.UTF8.GetString(buffer, 0, length));
                length = 0;
            }
        }
        finally
        {
            Leave(WebSocketCloseStatus.NormalClosure);
        }
    }

    private async Task WriteAsync(CancellationToken aborted)
    {
        await foreach (var frame in outbox.Reader.ReadAllAsync(aborted))
            await socket.SendAsync(frame, WebSocketMessageType.Text, endOfMessage: true, aborted);
        await socket.CloseOutputAsync(closeStatus, null, aborted);
    }

    private void Receive(string text)
    {
        // A blank text is a heartbeat, and is answered with another heartbeat.
        if (string.IsNullOrWhiteSpace(text))
        {
            Send(HeartBeat);
            return;
        }

        var frame = Frame.Parse(text);
        var receipt = frame.Headers.GetValueOrDefault("receipt");
        var problem = frame.Command switch
        {
            "CONNECT" or "STOMP" when Session is null => Connect(frame),
            "DISCONNECT" => null,
            _ when Session is null => "Connect first.",
            "SUBSCRIBE" or "UNSUBSCRIBE" or "SEND" => null,
            _ => "This command is not understood here.",
        };
        if (problem is not null)
        {
            Send(Frame.Write("ERROR", [("message", problem), ("receipt-id", receipt)]));
            Leave(WebSocketCloseStatus.NormalClosure);
            return;
        }

        if (receipt is not null)
            Send(Frame.Write("RECEIPT", [("receipt-id", receipt)]));
        if (frame.Command is "CONNECT" or "STOMP" or "SUBSCRIBE" or "SEND" && Session is { } session)
            Received?.Invoke(session, frame);
        if (frame.Command == "DISCONNECT")
            Leave(WebSocketCloseStatus.NormalClosure);
    }

    private string? Connect(Frame frame)
    {
        if (authenticate(frame.Headers.GetValueOrDefault("passcode")) is not { } session)
            return "The passcode is not valid.";
        var offered = faults.NoHeartBeats ? 0 : HeartBeatMilliseconds;
        if (offered > 0 && frame.Headers.GetValueOrDefault("heart-beat")?.Split(',') is [_, var wish]
            && int.TryParse(wish, out var wanted) && wanted > 0)
        {
            var interval = TimeSpan.FromMilliseconds(Math.Max(wanted, offered));
            heart = clock.CreateTimer(_ => Send(HeartBeat), null, interval, interval);
        }

        // Under one lock, so that no batch is sent before the CONNECTED frame, and none is missed after it.
        lock (outbox)
        {
            Session = session;
            Send(Frame.Write("CONNECTED", [("version", "1.2"), ("heart-beat", $"{offered},{offered}")]));
        }

        return null;
    }

    private void Send(byte[] frame)
    {
        lock (outbox)
        {
            if (!faults.SilentSockets && !isLeaving && !outbox.Writer.TryWrite(frame))
                Drop();
        }
    }

    private void Leave(WebSocketCloseStatus status)
    {
        lock (outbox)
        {
            if (isLeaving)
                return;
            isLeaving = true;
            closeStatus = status;
            heart?.Dispose();
            outbox.Writer.Complete();
        }
    }
}
