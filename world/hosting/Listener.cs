using System.Net;
using System.Net.Sockets;

namespace Tessary.World.Hosting;

/// <summary>
/// A small web server, for this machine alone. It is ready in no time, which a bigger one would not be: the game starts with it.
/// </summary>
internal sealed class Listener : IAsyncDisposable
{
    private static readonly TimeSpan BetweenLooks = TimeSpan.FromSeconds(5), LongestEnd = TimeSpan.FromSeconds(5),
        AfterFailure = TimeSpan.FromMilliseconds(20);

    private readonly Dictionary<Connection, Task> connections = [];
    private readonly Socket socket;
    private readonly Func<Connection, Task> answer;
    private readonly Task accepting;
    private readonly Timer watch;
    private volatile bool isClosing;

    /// <param name="port">0 for any free one.</param>
    /// <param name="open">Listens on that port already, if given.</param>
    /// <param name="answer">Answers the request that a connection has brought.</param>
    /// <exception cref="IOException">The port cannot be had.</exception>
    public Listener(int port, Socket? open, Func<Connection, Task> answer)
    {
        (socket, this.answer) = (open ?? Open(port), answer);
        Port = ((IPEndPoint)socket.LocalEndPoint!).Port;
        accepting = Task.Run(AcceptAsync);
        watch = new Timer(_ => CutLateOnes(), null, BetweenLooks, BetweenLooks);
    }

    public int Port { get; }

    /// <summary>Cuts every connection and closes the port.</summary>
    public async ValueTask DisposeAsync()
    {
        isClosing = true;
        socket.Dispose();
        await accepting.ConfigureAwait(false);
        await watch.DisposeAsync().ConfigureAwait(false);
        foreach (var connection in Connections())
            connection.Cut();
        Task[] ending;
        lock (connections)
            ending = [.. connections.Values];
        await Task.WhenAny(Task.WhenAll(ending), Task.Delay(LongestEnd)).ConfigureAwait(false);
    }

    private static Socket Open(int port)
    {
        var socket = new Socket(AddressFamily.InterNetwork, SocketType.Stream, ProtocolType.Tcp);
        try
        {
            socket.Bind(new IPEndPoint(IPAddress.Loopback, port));
            socket.Listen();
            return socket;
        }
        catch (SocketException failure)
        {
            socket.Dispose();
            throw new IOException($"Port {port} cannot be opened: {failure.Message}", failure);
        }
    }

    private async Task AcceptAsync()
    {
        while (!isClosing)
        {
            try
            {
                var connection = new Connection(await socket.AcceptAsync(), answer);
                lock (connections)
                    connections.Add(connection, Task.Run(connection.ServeAsync).ContinueWith(served => End(connection, served)));
            }
            catch (Exception)
            {
                // The client has left already, or the system has run out of something. It may have more later.
                if (!isClosing)
                    await Task.Delay(AfterFailure);
            }
        }
    }

    private void End(Connection connection, Task served)
    {
        // That the client has gone, or was cut off, is no failure. To look at it says so.
        _ = served.Exception;
        connection.Dispose();
        lock (connections)
            connections.Remove(connection);
    }

    private Connection[] Connections()
    {
        lock (connections)
            return [.. connections.Keys];
    }

    private void CutLateOnes()
    {
        foreach (var connection in Connections())
            connection.CutIfLate();
    }
}
