using Tessary.Client.Core.Api;

namespace Tessary.Client.Core.Communication;

/// <summary>The side of the message bus at which a transport says how it sends.</summary>
public interface MessageBackendSubscriber
{
    void SubscribeBackend(SenderBackendMessageMethod action, ConnectionProviderType providerType);
}
