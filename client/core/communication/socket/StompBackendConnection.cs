/*
 * Owns one STOMP client at a time and carries its messages to the BackendMessageReceiver. Init
 * builds the channel and starts the ProcessResponses coroutine, and Connect opens the client.
 * Received frames are converted and put into a queue, which the coroutine empties at its own pace.
 * An unclean end schedules a delayed call that leads back to Connect. Invalidate takes all of this
 * down, after which Init can build a new channel, even for the same address.
 */
using System.Globalization;
using Tessary.Api;
using Tessary.Api.Json;
using Tessary.Client.Core.Communication.Socket.Stomp;
using Tessary.Client.Core.Communication.Socket.Transport;
using Tessary.Client.Core.Content;

namespace Tessary.Client.Core.Communication.Socket;

/// <summary>
/// The push channel, over which the server sends messages by itself. Publishes the received game messages on the message bus,
/// twice a second. If the connection is lost, connects again after three seconds.
/// </summary>
public sealed class StompBackendConnection(
    BackendMessageReceiver receiver,
    ICoroutineService coroutineService,
    StompClientConnectedSignal.Trigger connected,
    StompClientDisconnectedSignal.Trigger disconnected,
    IStartupModelDataProvider startupModel)
    : IStompSocketServiceConnectionCallbacks, IStompSocketServiceMessageCallback, IDisposable
{
    private const float PROCESS_RESPONSES_DELAY = 0.5f;
    private const float RECONNECT_DELAY_IN_SECONDS = 3;
    /// <summary>
    /// Used as the "heart-beat" header: the client offers to send a beat every 10000 ms and wants
    /// one from the server every 10000 ms.
    /// </summary>
    private const string STOMP_HANDSHAKE_HEADERS = "10000,10000";

    private readonly JsonServerResponsesConverter converter = new(WireLog.Instance);
    private readonly Queue<ServerResponse> responses = [];
    /// <summary>
    /// Null until Init accepts an address, and again after Invalidate. The connection callbacks use
    /// it without a check, so it must be set for as long as they are registered.
    /// </summary>
    private Channel? channel;
    /// <summary>
    /// Kept apart from the channel because Invalidate does not clear it: Dispose can then still
    /// abort a socket whose DISCONNECT has not been sent.
    /// </summary>
    private HttpWebSocket? websocket;
    private Routine? pump;
    private DelayedCall? delayedReconnect;

    public StompSocketServiceState State => channel?.Client.State ?? StompSocketServiceState.Closed;

    /// <summary>
    /// Prepares the channel, and connects if the start-up data has already been processed. Ignores a repeated address.
    /// </summary>
    public void Init(string? url, string authenticationToken)
    {
        // An incorrect address leaves an existing channel as it is. The log message drops
        // everything from the first question mark on, so that the query does not reach the log.
        if (!Uri.TryCreate(url, UriKind.Absolute, out var address) || address.Scheme is not ("ws" or "wss"))
        {
            InternalLog($"Url is incorrect: {url?.Split('?')[0]}");
            return;
        }

        if (address == channel?.Address)
            return;

        InternalLog($"Init sockets: url {address.GetLeftPart(UriPartial.Path)}");
        // The old channel must go first. Otherwise its coroutine would keep running beside the new
        // one, and its client would still report to this object.
        if (channel is not null)
            Invalidate();
        websocket = new HttpWebSocket(coroutineService);
        channel = new Channel(address, authenticationToken, new CoreStompSocketService(coroutineService, websocket));
        channel.Client.RegisterConnectionCallbacks(this);
        channel.Client.RegisterMessageCallbacks(this);
        pump = coroutineService.StartCoroutine(ProcessResponses());
        // If the start-up data is still missing, StompConnectionController calls Connect when
        // CityStartupProcessedSignal fires.
        if (startupModel.IsStartupProcessed)
            Connect();
    }

    /// <summary>Does nothing before <see cref="Init"/>, or if the channel is already connecting or connected.</summary>
    public void Connect()
    {
        // The range depends on the order of the enum values: the states of a connection that is
        // being opened or is in use must lie between Opening and Connected.
        if (channel is null || State is >= StompSocketServiceState.Opening and <= StompSocketServiceState.Connected)
            return;

        // The client cannot be opened while its last connection is still ending. The delayed call
        // runs Connect again, which repeats the delay until the state has changed.
        if (State is StompSocketServiceState.Disconnecting or StompSocketServiceState.Closing)
        {
            TryDelayedReconnect();
            return;
        }

        // This attempt replaces a waiting one, which would otherwise run Connect once more later.
        ClearDelayedReconnectCall();
        channel.Client.Connect(channel.Address, new SocketConfiguration(), new OrderedDictionary<string, string>
        {
            ["passcode"] = channel.Token,
            ["accept-version"] = "1.2",
            ["heart-beat"] = STOMP_HANDSHAKE_HEADERS,
        });
    }

    public void TryDelayedReconnect()
    {
        InternalLog("TryDelayedReconnect");
        // At most one call waits at a time. A second request does not restart the delay: if it
        // comes after two seconds, the reconnect still happens one second later.
        if (delayedReconnect is null)
            delayedReconnect = GameClock.DelayCall(Reconnect, RECONNECT_DELAY_IN_SECONDS, once: true);
        else
            InternalLog("Delayed Reconnect Call is already active.");
    }

    public void Close()
    {
        InternalLog(channel is null ? "Calling Close() on uninitialized connection" : "Close()");
        channel?.Client.Disconnect();
    }

    /// <summary>Closes the channel. Received messages that have not been published yet are discarded.</summary>
    public void Invalidate()
    {
        pump?.Stop();
        responses.Clear();
        // Close comes before the next steps because it can lead to OnDisconnected, which needs the
        // channel and may schedule a reconnect. ClearDelayedReconnectCall then removes that
        // reconnect too.
        Close();
        ClearDelayedReconnectCall();
        channel?.Client.UnregisterConnectionCallbacks(this);
        channel?.Client.UnregisterMessageCallbacks(this);
        channel = null;
    }

    // Aborts the connection. A DISCONNECT message would be sent only in the game's next frame, which may never come.
    public void Dispose() => websocket?.Abort();

    void IStompSocketServiceMessageCallback.OnStompFrameReceived(IStompMessage frame)
    {
        // Frames without a body and chat frames are left out here. Chat frames can still reach a
        // callback registered for their plug-in in CoreStompSocketService.
        if (string.IsNullOrEmpty(frame.Body) || !IsGamePayloadMessage(frame))
            return;
        foreach (var response in converter.CreateResponsesFromString(frame.Body)?.OfType<ServerResponse>() ?? [])
            responses.Enqueue(response);
    }

    void IStompSocketServiceConnectionCallbacks.OnConnected()
    {
        InternalLog("OnConnect");
        connected.Fire(channel!.Client);
    }

    void IStompSocketServiceConnectionCallbacks.OnDisconnected(bool wasClean)
    {
        InternalLog($"OnStompDisconnected(), wasClean: {wasClean} state:{State}");
        // A clean end, such as one requested through Close, schedules nothing, so the channel
        // stays closed until Connect is called again.
        if (!wasClean)
            TryDelayedReconnect();
        disconnected.Fire(channel!.Client, wasClean);
    }

    void IStompSocketServiceConnectionCallbacks.OnError(
        string? description, string? details, StompSocketServiceErrorLevel level) =>
        InternalLog($"OnError: {description}{details}, State: {State}");

    void IStompSocketServiceConnectionCallbacks.OnResumeSuccess() => InternalLog("OnResumeSuccess");

    void IStompSocketServiceConnectionCallbacks.OnResumeFail(ResumeFailReason reason) => InternalLog("OnResumeFail");

    void IStompSocketServiceConnectionCallbacks.OnHeartbeatTimeout() => InternalLog("Heartbeat Timeout");

    void IStompSocketServiceConnectionCallbacks.OnConnectionRetryAttempt(int attempt) => InternalLog("OnConnectionRetryAttempt");

    void IStompSocketServiceConnectionCallbacks.OnConnectionRetriesFailed() => InternalLog("OnConnectionRetriesFailed");

    /// <summary>
    /// A missing plug-in header gives null, which is not true, so the frame counts as a game
    /// message. "chat-1" is rejected, but "Chat" is accepted because the comparison is
    /// case-sensitive.
    /// </summary>
    private static bool IsGamePayloadMessage(IStompMessage frame) =>
        frame[CoreStompSocketService.PluginHeader]?.StartsWith("chat", StringComparison.Ordinal) != true;

    private static void InternalLog(string message) => ErrorTracking.Log(string.Create(
        CultureInfo.InvariantCulture,
        $"StompSocketBackendConnection - {Stage.Current.Time.Clock.GetLocalNow().DateTime} {message}"));

    private void Reconnect()
    {
        // Cleared before Connect, which may call TryDelayedReconnect. With the old call still
        // stored, that method would take it for an active one and the attempts would end.
        delayedReconnect = null;
        Connect();
    }

    private void ClearDelayedReconnectCall()
    {
        GameClock.RemoveDelayedCall(delayedReconnect);
        delayedReconnect = null;
    }

    private IEnumerator ProcessResponses()
    {
        var pause = new WaitForSeconds(PROCESS_RESPONSES_DELAY);
        while (true)
        {
            // Empties the whole queue in one pass, in order of arrival. Messages that arrive 0.1
            // and 0.3 seconds after a pass are both published in the next one, about 0.5 seconds
            // after it. The loop has no end of its own: Invalidate stops it.
            while (responses.TryDequeue(out var response))
                receiver.Publish(response);
            yield return pause;
        }
    }

    /// <summary>
    /// Keeps the address, passcode and client together, so that they are replaced or dropped in one
    /// step.
    /// </summary>
    private sealed record Channel(Uri Address, string Token, ICoreStompSocketService Client);
}
