namespace Tessary.Client.Core.Communication.Socket.Stomp;

/// <summary>The order matters: in all states after <see cref="Connected"/>, the connection is closing or closed.</summary>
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
