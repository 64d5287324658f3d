using System.Collections.Concurrent;
using System.Text;
using Microsoft.AspNetCore.Http;
using Tessary.World.Accounts;
using Tessary.World.Content;
using Tessary.World.Faults;
using Tessary.World.Storage;

namespace Tessary.World.Push;

/// <summary>
/// The open sockets of all clients. They carry chat messages, and tell clients to fetch their <see cref="WaitingNews"/>.
/// </summary>
internal sealed class PushChannel(Database database, Sessions sessions, FaultSwitches faults, TimeProvider clock)
{
    private readonly ConcurrentDictionary<PushSocket, bool> open = new();

    public Action<GameSession, Frame>? Received { get; set; }

    /// <summary>The players who are connected now, each with the world that they play in.</summary>
    public List<(int PlayerId, string World)> Listeners =>
        [.. SocketsOf(_ => true).Select(socket => (socket.Session!.PlayerId, socket.Session.World)).Distinct()];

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

    /// <summary>
    /// Queues a batch of responses for every open socket of the chosen sessions, in the session's language. Returns the number of
    /// these sockets.
    /// </summary>
    public int Send(Predicate<GameSession> chosen, byte[] batch) => Tell(chosen, batch, (socket, told) => socket.SendBatch(told));

    public void SendFrame(Predicate<GameSession> chosen, PluginFrame frame) =>
        Tell(chosen, Encoding.UTF8.GetBytes(frame.Body.ToJsonString()), (socket, told) => socket.SendFrame(frame, told));

    public List<GameSession> SessionsOf(Predicate<GameSession> chosen) =>
        [.. SocketsOf(chosen).Select(socket => socket.Session!).DistinctBy(session => session.Id)];

    public bool HasReceiver(Predicate<GameSession> chosen) => SocketsOf(chosen).Any();

    public void DropAll()
    {
        foreach (var socket in open.Keys)
            socket.Drop();
    }

    private int Tell(Predicate<GameSession> chosen, byte[] json, Action<PushSocket, byte[]> send)
    {
        byte[]? german = null;
        var receivers = SocketsOf(chosen).ToList();
        foreach (var socket in receivers)
            send(socket, socket.Session!.IsGerman ? german ??= German.Translate(json) : json);
        return receivers.Count;
    }

    private IEnumerable<PushSocket> SocketsOf(Predicate<GameSession> chosen) =>
        open.Keys.Where(socket => socket is { IsOpen: true, Session: { } session } && chosen(session));
}
