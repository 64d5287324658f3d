using System.Net.Sockets;
using System.Net.WebSockets;
using System.Text;

namespace Tessary.World.Hosting;

/// <summary>One client's connection. It brings one request after the other; each is answered before the next is read.</summary>
internal sealed class Connection(Socket socket, Func<Connection, Task> answer) : IDisposable
{
    private const int PieceSize = 1 << 16, SentWithHead = 1 << 13;

    // In milliseconds. Clients close idle connections of their own accord after a minute or two.
    private const int Patience = 130_000, OneRequest = 30_000;

    private static readonly byte[] GoOn = "HTTP/1.1 100 Continue\r\n\r\n"u8.ToArray();
    private static readonly TimeSpan BetweenSocketBeats = TimeSpan.FromMinutes(2);

    private readonly NetworkStream stream = new(socket, ownsSocket: true);
    private readonly RequestReader reader = new();
    private Request? request;
    private long deadline = long.MaxValue;
    private bool isAnswered, isLast;

    /// <summary>The one that is being answered.</summary>
    public Request Request => request!;

    /// <summary>What the answer gives as its date.</summary>
    public string? Date { get; set; }

    /// <summary>Ends with the connection, by an exception if that breaks.</summary>
    public async Task ServeAsync()
    {
        socket.NoDelay = true;
        try
        {
            while (!isLast)
            {
                (isAnswered, Date, deadline) = (false, null, Environment.TickCount64 + Patience);
                while ((request = reader.Take()) is null)
                {
                    if (reader.IsWordAwaited)
                        await stream.WriteAsync(GoOn);
                    var count = await stream.ReadAsync(reader.Room);
                    if (count == 0)
                        return;
                    reader.Add(count);

                    // Counts from the first byte, however slowly the others follow.
                    deadline = Math.Min(deadline, Environment.TickCount64 + OneRequest);
                }

                (isLast, deadline) = (request.IsLast, long.MaxValue);
                await answer(this);
            }
        }
        catch (UnreadableRequestException unreadable)
        {
            isLast = true;
            await SendAsync(Reply.Empty(unreadable.Status), 0);
        }

        // To close while something still comes in would take back what the client has not read yet.
        socket.Shutdown(SocketShutdown.Send);
        deadline = Environment.TickCount64 + Patience;
        var unread = new byte[PieceSize];
        while (await stream.ReadAsync(unread) > 0)
        {
        }
    }

    /// <summary>
    /// Announces the whole body and sends that many bytes of it; after fewer than all the connection ends. A second answer to the
    /// same request only cuts it.
    /// </summary>
    public async Task SendAsync(Reply reply, int length)
    {
        if (isAnswered)
        {
            Cut();
            return;
        }

        isAnswered = true;
        isLast |= length < reply.Body.Length;
        if (request?.Method == "HEAD")
            length = 0;
        var head = reply.Head(Date, isLast);
        var sent = Math.Min(length, SentWithHead);
        var first = new byte[head.Length + sent];
        Encoding.ASCII.GetBytes(head, first);
        reply.Body.Span[..sent].CopyTo(first.AsSpan(head.Length));
        await WriteAsync(first);
        for (; sent < length; sent += PieceSize)
            await WriteAsync(reply.Body[sent..Math.Min(sent + PieceSize, length)]);
        deadline = long.MaxValue;
    }

    /// <summary>Null, and nothing is answered, if the request does not ask for a socket as it should.</summary>
    public async Task<WebSocket?> AcceptSocketAsync()
    {
        if (isLast || reader.HasMore || SocketHandshake.Answer(Request) is not { } handshake)
            return null;
        (isAnswered, isLast) = (true, true);
        await stream.WriteAsync(Encoding.ASCII.GetBytes(handshake));
        return WebSocket.CreateFromStream(
            stream, new WebSocketCreationOptions { IsServer = true, KeepAliveInterval = BetweenSocketBeats });
    }

    /// <summary>Ends when the client hangs up or is cut off. What it says meanwhile is left for later.</summary>
    public async Task WaitForEndAsync()
    {
        try
        {
            // Reads nothing, but only returns once there is something to read.
            await socket.ReceiveAsync(Memory<byte>.Empty, SocketFlags.None);
            if (socket.Available > 0)
                await Task.Delay(Timeout.Infinite);
        }
        catch (Exception failure) when (failure is SocketException or ObjectDisposedException)
        {
            // This is the end.
        }
    }

    /// <summary>Ends it without a goodbye, as a crash would. Requests that have come in already stay unread.</summary>
    public void Cut()
    {
        isLast = true;
        socket.Close(0);
    }

    /// <summary>Cuts off a client that is slow, or silent, for too long. To be called every few seconds.</summary>
    public void CutIfLate()
    {
        if (Environment.TickCount64 > Volatile.Read(ref deadline))
            Cut();
    }

    public void Dispose() => stream.Dispose();

    private ValueTask WriteAsync(ReadOnlyMemory<byte> piece)
    {
        deadline = Environment.TickCount64 + Patience;
        return stream.WriteAsync(piece);
    }
}
