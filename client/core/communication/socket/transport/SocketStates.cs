/*
 * Lists the stages of a connection, from which HttpWebSocket derives IsOpened.
 */
namespace Tessary.Client.Core.Communication.Socket.Transport;

public enum SocketStates
{
    None,
    Opening,
    Openend,
    Closing,
    Closed,
}
