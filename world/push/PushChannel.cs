using System.Collections.Concurrent;
using Microsoft.AspNetCore.Http;
using Tessary.World.Accounts;
using Tessary.World.Faults;
using Tessary.World.Storage;

namespace Tessary.World.Push;

/// <summary>
/// The open sockets. What is pushed while a player has none is not kept: on return the client is told the truth.
/// </summary>
internal sealed class PushChannel(Database database, Sessions sessions, FaultSwitches faults, TimeProvider clock)
{
    private readonly ConcurrentDictionary<PushSocket, bool> open = new();

    public Action<GameSession, Frame>? Received { get; set; }

    public async Task ServeAsync(HttpContext context)
    {
        if (!context.WebSockets.IsWebSocketRequest)
        {
            context.Response.StatusCode = StatusCodes.Status400BadRequest;
            return;
        }

        using var webSocket = await context.WebSockets.AcceptWebSocketAsync();
        var socket =
            new PushSocket(webSocket, passcode => database.Transact(() => sessions.FindByPasscode(passcode)), faults, clock)
            {
                Received = (session, frame) => Received?.Invoke(session, frame),
            };
        open[socket] = true;
        try
        {
            await socket.RunAsync(context.RequestAborted);
        }
        finally
        {
            open.TryRemove(socket, out _);
        }
    }

    /// <summary>Queues a batch for every connected socket of the chosen sessions and tells how many there were.</summary>
    public int Send(Predicate<GameSession> chosen, byte[] batch)
    {
        var receivers = SocketsOf(chosen).ToList();
        receivers.ForEach(socket => socket.SendBatch(batch));
        return receivers.Count;
    }

    public void SendFrame(Predicate<GameSession> chosen, PluginFrame frame, byte[] body)
    {
        foreach (var socket in SocketsOf(chosen))
            socket.SendFrame(frame, body);
    }

    /// <summary>Who can be reached now, and in which worlds.</summary>
    public List<(int PlayerId, string World)> Listeners =>
        [.. SocketsOf(_ => true).Select(socket => (socket.Session!.PlayerId, socket.Session.World)).Distinct()];

    public bool HasReceiver(Predicate<GameSession> chosen) => SocketsOf(chosen).Any();

    public void DropAll()
    {
        foreach (var socket in open.Keys)
            socket.Drop();
    }

    private IEnumerable<PushSocket> SocketsOf(Predicate<GameSession> chosen) =>
        open.Keys.Where(socket => socket.Session is { } session && chosen(session));
}
