/*
 * Runs a STOMP session over one IWebsocket. Connect checks and stores the headers and opens the
 * socket; SendMessage then puts frames into the outbox, and Disconnect sends a last frame or cuts
 * the socket off at once. State changes go through Enter, which also stops the heart-beat and
 * handshake timers, so that no timer acts on a later state. A timeout ends in CutOff, which aborts
 * the socket and lets OnClosed empty the outbox and tell the connection callbacks.
 */
using Tessary.Client.Core.Communication.Socket.Transport;

namespace Tessary.Client.Core.Communication.Socket.Stomp;

public enum StompSocketServiceErrorLevel
{
    None,
    Socket,
    Stomp,
    Service,
}

/// <summary>A STOMP 1.2 client that uses one WebSocket. If the server stops answering, the connection is closed.</summary>
public partial class StompSocketService : IStompSocketService
{
    private const string HeartBeatHeader = "heart-beat";
    /// <summary>
    /// Limits Connecting and Disconnecting, the two states that wait for an answer from the server.
    /// </summary>
    private static readonly WaitForSeconds LongestHandshake = new(10);

    private readonly List<IStompSocketServiceConnectionCallbacks> connectionCallbacks = [];
    private readonly List<IStompSocketServiceMessageCallback> messageCallbacks = [];
    private readonly ICoroutineService coroutineService;
    private readonly IWebsocket websocket;
    private readonly StompOutbox outbox;
    private readonly StompHeartBeats incomingBeats, outgoingBeats;
    private OrderedDictionary<string, string> stompHeaders = [];
    private Routine? handshakeLimit;

    public StompSocketService(ICoroutineService coroutineService, IWebsocket websocket)
    {
        this.coroutineService = coroutineService;
        this.websocket = websocket;
        outbox = new StompOutbox(coroutineService, websocket);
        incomingBeats = new StompHeartBeats(coroutineService, null, RaiseHeartBeatTimeout);
        // Only the outgoing side has something to send; a timeout on either side ends the
        // connection in the same way.
        outgoingBeats = new StompHeartBeats(coroutineService, OnHeartBeating, RaiseHeartBeatTimeout);
        websocket.RegisterCallbacks(this);
    }

    public StompSocketServiceState State { get; private set; }

    public bool IsConnected => State == StompSocketServiceState.Connected;

    /// <summary>The headers that a CONNECT frame must have.</summary>
    protected virtual string[] RequiredHeaders => ["accept-version"];

    public void RegisterConnectionCallbacks(IStompSocketServiceConnectionCallbacks callback) => connectionCallbacks.Add(callback);

    public void UnregisterConnectionCallbacks(IStompSocketServiceConnectionCallbacks callback) =>
        connectionCallbacks.Remove(callback);

    public void RegisterMessageCallbacks(IStompSocketServiceMessageCallback callback) => messageCallbacks.Add(callback);

    public void UnregisterMessageCallbacks(IStompSocketServiceMessageCallback callback) => messageCallbacks.Remove(callback);

    public bool Connect(Uri uri, SocketConfiguration? socketConfiguration, IReadOnlyDictionary<string, string>? stompHeaders)
    {
        if (stompHeaders is null)
            throw new ArgumentException("Stomp Headers is not set!");
        if (Array.Find(RequiredHeaders, name => !stompHeaders.ContainsKey(name)) is { } missing)
            throw new ArgumentException($"Header: {missing} is not set!");
        if (websocket.IsOpened)
            return false;

        // Copies the headers, so that the defaults do not end up in the caller's dictionary.
        // TryAdd keeps what the caller has set; otherwise "0,0" declines heart beats in both
        // directions.
        this.stompHeaders = new OrderedDictionary<string, string>(stompHeaders);
        this.stompHeaders.TryAdd("host", uri.Host);
        this.stompHeaders.TryAdd(HeartBeatHeader, "0,0");
        Enter(StompSocketServiceState.Opening);
        return websocket.Open(uri, socketConfiguration ?? new SocketConfiguration());
    }

    public bool Disconnect()
    {
        // Relies on the enum order: from Disconnecting to Closed, an ending is already under way
        // or done. None and Opening pass, and without an open socket they go straight to Closed.
        if (State > StompSocketServiceState.Connected)
            return false;

        if (!websocket.IsOpened)
        {
            CutOff(wasClean: false);
            return true;
        }

        // Must come before sending, because Enter starts the time limit for the server's answer.
        Enter(StompSocketServiceState.Disconnecting);
        SendHandshake(new StompMessage("DISCONNECT"), "The socket layer wasn't able to send the disconnect message.");
        return true;
    }

    public IStompMessagePromises SendMessage(IStompMessage message)
    {
        // Handshake frames must pass while IsConnected is still or already false. Other messages
        // are then reported to the connection callbacks and do not reach the outbox.
        if (IsConnected || message.Command is "CONNECT" or "DISCONNECT")
            return outbox.Add(message);

        OnStompError("not connected error", "trying to send message while socket not connected");
        return new StompMessagePromises();
    }

    private IStompMessagePromises SendHandshake(StompMessage frame, string failure) => SendMessage(frame).OnSent(isSent =>
    {
        if (!isSent)
            OnStompError($"Could not send {frame.Command}", failure);
    });

    // Also stops all timers, because they belong to the previous state.
    private void Enter(StompSocketServiceState state)
    {
        State = state;
        incomingBeats.Stop();
        outgoingBeats.Stop();
        handshakeLimit?.Stop();
        if (state is StompSocketServiceState.Connecting or StompSocketServiceState.Disconnecting)
            handshakeLimit = coroutineService.StartCoroutine(LimitHandshake());
    }

    private IEnumerator LimitHandshake()
    {
        yield return LongestHandshake;

        // If the connection was to be closed anyway, reports a clean end, so that the connection is not opened again.
        CutOff(wasClean: State == StompSocketServiceState.Disconnecting);
    }

    /// <summary>
    /// A single newline is a STOMP heart beat. If the socket is not open, the text is dropped and
    /// the beat stays unacknowledged.
    /// </summary>
    private void OnHeartBeating() => websocket.SendMessage("\n", _ => outgoingBeats.Acknowledge());

    private void RaiseHeartBeatTimeout()
    {
        // Leaves Connected first, so that a callback that calls Disconnect gets false and does not
        // start a second ending.
        Enter(StompSocketServiceState.Closing);
        connectionCallbacks.Tell(callback => callback.OnHeartbeatTimeout());
        CutOff(wasClean: false);
    }

    private void CutOff(bool wasClean)
    {
        // Abort tells the socket's callbacks nothing, so OnClosed has to be called here.
        websocket.Abort();
        OnClosed(wasClean);
    }

    private void OnClosed(bool wasClean)
    {
        // State and outbox are reset before the callbacks run, so a callback may call Connect
        // without its new frames being cleared.
        Enter(StompSocketServiceState.Closed);
        outbox.Clear();
        connectionCallbacks.Tell(callback => callback.OnDisconnected(wasClean));
    }

    private void OnStompError(
        string? description, string? details, StompSocketServiceErrorLevel level = StompSocketServiceErrorLevel.Stomp) =>
        connectionCallbacks.Tell(callback => callback.OnError(description, details, level));
}
