using Tessary.Client.Core.Communication.Socket.Transport;

namespace Tessary.Client.Core.Communication.Socket;

/// <summary>The socket information that the world handed out.</summary>
public interface IStompSocketConnectionDataProvider
{
    SocketStates ConnectionStatus { get; }

    string? Url { get; }

    /// <summary>The passcode of the socket. Never log it.</summary>
    string? Token { get; }

    bool SocketInfoReceived { get; }
}
