namespace Tessary.Client.Core.Communication.Socket.Transport;

[LoggerTag]
internal enum NetworkLoggerCategory
{
    Network_HttpWebsocket,
}

public enum SocketStates
{
    None,
    Opening,
    Openend,
    Closing,
    Closed,
}

/// <summary>
/// A WebSocket for text messages. It must be used on the main thread, and also calls the callbacks there. Failures are reported
/// to the callbacks, never thrown.
/// </summary>
public interface IWebsocket
{
    bool IsOpened { get; }

    /// <summary>Starts to open the connection. Returns false if it is already open.</summary>
    bool Open(Uri uri, SocketConfiguration configuration);

    void RegisterCallbacks(IWebsocketCallbacks callbacks);

    /// <summary>Sends a text. If the socket is not open, the text is dropped and the callback is not called.</summary>
    void SendMessage(string text, Action<bool>? messageSentCallback);

    /// <summary>
    /// Closes the connection with a handshake, and tells the callbacks when that is done. If the socket is still opening, this
    /// aborts the attempt and returns false.
    /// </summary>
    bool Close();

    /// <summary>Drops the connection immediately, without telling the callbacks.</summary>
    void Abort();
}

/// <summary>
/// Runs one connection at a time. If it cannot be opened, tries again as often as the configuration says. A connection that is
/// lost later is not opened again.
/// </summary>
public sealed class HttpWebSocket(ICoroutineService coroutineService) : IWebsocket
{
    private readonly List<IWebsocketCallbacks> callbacks = [];
    private (Uri Uri, SocketConfiguration Configuration) target;
    private WebSocketLink? link;
    private Routine? retry;
    private int retryCounter;

    public SocketStates State { get; private set; } = SocketStates.Closed;

    public bool IsOpened => State == SocketStates.Openend;

    public void RegisterCallbacks(IWebsocketCallbacks callbacks) => this.callbacks.Add(callbacks);

    public bool Open(Uri uri, SocketConfiguration configuration)
    {
        if (IsOpened)
            return false;

        Abort();
        target = (uri, configuration);
        retryCounter = 0;
        OpenSocketInternally();
        return true;
    }

    public void SendMessage(string text, Action<bool>? messageSentCallback)
    {
        if (!IsOpened)
            return;

        if (string.IsNullOrEmpty(text))
        {
            const string Problem = "Message body cannot be empty";
            CoreLogger.Error(NetworkLoggerCategory.Network_HttpWebsocket, Problem);
            ReportError(WebSocketLink.NoStatus, Problem);
            return;
        }

        var isSent = link!.Send(text);
        messageSentCallback?.Invoke(isSent);
    }

    public bool Close()
    {
        if (State is not (SocketStates.Openend or SocketStates.Closing))
        {
            Abort();
            return false;
        }

        State = SocketStates.Closing;
        link!.Close();
        return true;
    }

    public void Abort()
    {
        retry?.Stop();
        link?.Dispose();
        retry = null;
        link = null;
        State = SocketStates.Closed;
    }

    private void OpenSocketInternally()
    {
        State = SocketStates.Opening;
        link = new WebSocketLink
        {
            Opened = WebSocketOnOpened,
            Received = WebSocketOnMessageReceived,
            Closed = WebSocketOnClosed,
            Failed = WebSocketOnError,
        };
        link.Open(target.Uri, target.Configuration);
    }

    private void WebSocketOnOpened()
    {
        retryCounter = 0;
        State = SocketStates.Openend;
        callbacks.Tell(callback => callback.OnWebsocketOpened());
    }

    private void WebSocketOnMessageReceived(string message)
    {
        if (IsOpened)
            callbacks.Tell(callback => callback.OnWebsocketMessageReceived(message));
    }

    private void WebSocketOnClosed(int code)
    {
        Abort();
        callbacks.Tell(callback => callback.OnWebsocketClosed(wasClean: code is 0 or 1000 or WebSocketLink.NoStatus));
    }

    private void WebSocketOnError(int status, string message)
    {
        var wasOpening = State == SocketStates.Opening;
        Abort();
        ReportError(status, message);
        if (wasOpening && link is null)
            TryToStartReconnectionProcess();
    }

    private void ReportError(int status, string message) =>
        callbacks.Tell(callback => callback.OnWebsocketError($"Error Status:{status}", message));

    private void TryToStartReconnectionProcess()
    {
        var attempts = target.Configuration.ConnectionRetryAttempts;
        if (retryCounter++ < attempts)
            retry = coroutineService.StartCoroutine(RunDelayedReconnectAttempt());
        else if (attempts > 0)
            callbacks.Tell(callback => callback.OnWebsocketConnectionRetriesFailed());
    }

    private IEnumerator RunDelayedReconnectAttempt()
    {
        yield return new WaitForSeconds(target.Configuration.ConnectionRetryIntervalInMilliseconds / 1000f);
        OpenSocketInternally();
        callbacks.Tell(callback => callback.OnWebsocketConnectionRetryAttempt(retryCounter));
    }
}
