using Tessary.Client.Core.Communication.Socket.Transport;

namespace Tessary.Client.Core.Communication.Socket.Stomp;

/// <summary>A STOMP client that can be connected and disconnected many times. Main thread only.</summary>
public interface IStompSocketService
{
    StompSocketServiceState State { get; }

    /// <summary>Opens the socket and sends CONNECT. If the socket is already open, does nothing and returns false.</summary>
    /// <exception cref="ArgumentException">A required header is missing.</exception>
    bool Connect(Uri uri, SocketConfiguration? socketConfiguration, IReadOnlyDictionary<string, string>? stompHeaders);

    /// <summary>
    /// Sends DISCONNECT, so that the server closes the connection. If the socket is not open yet, aborts the connection instead.
    /// Returns false if the connection is already closing or closed.
    /// </summary>
    bool Disconnect();

    /// <summary>
    /// Sends the message in the game's next frame, and asks the server for a receipt. Without a connection, drops the message and
    /// reports an error.
    /// </summary>
    IStompMessagePromises SendMessage(IStompMessage message);

    void RegisterConnectionCallbacks(IStompSocketServiceConnectionCallbacks callback);

    void UnregisterConnectionCallbacks(IStompSocketServiceConnectionCallbacks callback);

    void RegisterMessageCallbacks(IStompSocketServiceMessageCallback callback);

    void UnregisterMessageCallbacks(IStompSocketServiceMessageCallback callback);
}
