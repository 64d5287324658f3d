/*
 * Stores what the server sent about the push channel, together with the socket's status. Writers
 * and readers use separate interfaces of the same object. A change of the status fires a signal,
 * while the other values change silently.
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

/// <summary>The address and passcode of the push channel, as sent by the server.</summary>
public interface IStompSocketConnectionDataProvider
{
    SocketStates ConnectionStatus { get; }

    string? Url { get; }

    /// <summary>The passcode of the socket. Never log it.</summary>
    string? Token { get; }

    bool SocketInfoReceived { get; }
}

public sealed class StompConnectionModel(SocketConnectionStatusChangedSignal.Trigger statusChanged)
    : InvalidatableModel, IStompSocketConnectionDataProvider, IStompConnectionModelSetter
{
    public SocketStates ConnectionStatus
    {
        get;
        set
        {
            // Setting the same status again fires nothing. A change between two states that are
            // both not Openend does fire, with false.
            if (field == value)
                return;
            field = value;
            statusChanged.Fire(value == SocketStates.Openend);
        }
    } = SocketStates.Closed;

    public string? Url { get; set; }

    public string? Token { get; set; }

    public bool SocketInfoReceived { get; set; }

    public override void Invalidate()
    {
        // Goes through the setter, so listeners are told if the status was not Closed. At that
        // moment they still see the old Url and Token.
        ConnectionStatus = SocketStates.Closed;
        Url = null;
        Token = null;
        SocketInfoReceived = false;
    }
}
