using Tessary.Client.Core.Communication.Socket.Transport;

namespace Tessary.Client.Core.Communication.Socket;

public sealed class StompConnectionModel(SocketConnectionStatusChangedSignal.Trigger statusChanged)
    : InvalidatableModel, IStompSocketConnectionDataProvider, IStompConnectionModelSetter
{
    public SocketStates ConnectionStatus
    {
        get;
        set
        {
            if (field == value)
                return;
            field = value;
            statusChanged.Fire(value == SocketStates.Openend);
        }
    } = SocketStates.Closed;

    public string? Url { get; set; }

    public string? Token { get; set; }

    public bool SocketInfoReceived { get; set; }

    public override void Invalidate() =>
        (ConnectionStatus, Url, Token, SocketInfoReceived) = (SocketStates.Closed, null, null, false);
}
