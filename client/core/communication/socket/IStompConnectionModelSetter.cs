/*
 * Write side of the socket's connection data, which `IStompSocketConnectionDataProvider` exposes
 * for reading.
 */
using Tessary.Client.Core.Communication.Socket.Transport;

namespace Tessary.Client.Core.Communication.Socket;

public interface IStompConnectionModelSetter
{
    SocketStates ConnectionStatus { set; }

    string? Url { set; }

    string? Token { set; }

    bool SocketInfoReceived { set; }
}
