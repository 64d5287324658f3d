/*
 * Tells OnError callbacks where an error arose; OnStompError defaults to Stomp.
 */
namespace Tessary.Client.Core.Communication.Socket.Stomp;

public enum StompSocketServiceErrorLevel
{
    None,
    Socket,
    Stomp,
    Service,
}
