namespace Tessary.Client.Core.Communication.Socket.Stomp;

/// <summary>The order matters: in every state beyond <see cref="Connected"/> the connection is ending or over.</summary>
public enum StompSocketServiceState
{
    None,
    Opening,
    Openend,
    Connecting,
    Connected,
    Disconnecting,
    Disconnected,
    Closing,
    Closed,
}
