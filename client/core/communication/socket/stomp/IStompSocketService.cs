using Tessary.Client.Core.Communication.Socket.Transport;

namespace Tessary.Client.Core.Communication.Socket.Stomp;

/// <summary>A STOMP client that can be connected and disconnected many times. Main thread only.</summary>
public interface IStompSocketService
{
    StompSocketServiceState State { get; }

    /// <summary>Opens the socket and sends CONNECT. False, and nothing changes, if the socket is open already.</summary>
    /// <exception cref="ArgumentException">A header that the server insists on is missing.</exception>
    bool Connect(Uri uri, SocketConfiguration? socketConfiguration, IReadOnlyDictionary<string, string>? stompHeaders);

    /// <summary>Sends DISCONNECT and lets the server close. False if the connection is ending or over already.</summary>
    bool Disconnect();

    /// <summary>
    /// Sends the message during the stage's next frame, and asks the server for a receipt. Without a connection, the message is
    /// dropped and an error is reported.
    /// </summary>
    IStompMessagePromises SendMessage(IStompMessage message);

    void RegisterConnectionCallbacks(IStompSocketServiceConnectionCallbacks callback);

    void UnregisterConnectionCallbacks(IStompSocketServiceConnectionCallbacks callback);

    void RegisterMessageCallbacks(IStompSocketServiceMessageCallback callback);

    void UnregisterMessageCallbacks(IStompSocketServiceMessageCallback callback);
}
