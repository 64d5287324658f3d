using Tessary.Client.Core.Api;

namespace Tessary.Client.Core.Communication;

/// <summary>The side of the message bus that transports deliver to.</summary>
public interface BackendMessageReceiver
{
    /// <summary>Publishes the response to the subscribers of its class; drops it while no world is logged in.</summary>
    void ReceiveBackendMessage(ServerResponse response);

    void HandleConnectionError(IError error);
}
