using Tessary.Client.Core.Communication.Socket.Stomp;

namespace Tessary.Client.Core.Communication.Socket;

/// <summary>The push channel has connected, for the first time or again. The chat takes its client from here.</summary>
public sealed class StompClientConnectedSignal : Signal<StompClientConnectedSignal, ICoreStompSocketService>;

/// <summary>The push channel has disconnected, cleanly or not.</summary>
public sealed class StompClientDisconnectedSignal : Signal<StompClientDisconnectedSignal, ICoreStompSocketService, bool>;

/// <summary>True when the model's status has become open.</summary>
public sealed class SocketConnectionStatusChangedSignal : Signal<SocketConnectionStatusChangedSignal, bool>;
