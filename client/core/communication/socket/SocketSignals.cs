using Tessary.Client.Core.Communication.Socket.Stomp;

namespace Tessary.Client.Core.Communication.Socket;

/// <summary>
/// The push channel, over which the server sends messages by itself, has connected. Also fires after each reconnection.
/// </summary>
public sealed class StompClientConnectedSignal : Signal<StompClientConnectedSignal, ICoreStompSocketService>;

/// <summary>
/// The push channel has disconnected. The second value is false if the connection was lost or could not be opened.
/// </summary>
public sealed class StompClientDisconnectedSignal : Signal<StompClientDisconnectedSignal, ICoreStompSocketService, bool>;

/// <summary>
/// The value of <see cref="IStompSocketConnectionDataProvider.ConnectionStatus"/> has changed. Passes whether the socket is open.
/// </summary>
public sealed class SocketConnectionStatusChangedSignal : Signal<SocketConnectionStatusChangedSignal, bool>;
