using Tessary.Client.Core.Accounts;
using Tessary.Client.Core.Api;
using Tessary.Client.Core.Communication.Errors;
using Tessary.Client.Core.Communication.Requests;
using Tessary.Client.Core.Libraries.Messaging;

namespace Tessary.Client.Core.Communication;

/// <summary>The message bus. It leaves retries and popups to the request manager that it starts for each batch.</summary>
public sealed class QuorMessageSender(
    MessageBroker broker,
    Container container,
    IMarketModelDataProvider marketModelDataProvider,
    ICommunicationDuplicationChecker communicationDuplicationChecker)
    : IQuorMessenger, MessageBackendSubscriber, BackendMessageReceiver
{
    private readonly Dictionary<ConnectionProviderType, SenderBackendMessageMethod> providers = [];

    public void Subscribe<T>(Action<T> handler) where T : ServerResponse => broker.Sub(handler);

    public void Unsubscribe<T>(Action<T> handler) where T : ServerResponse => broker.Unsubscribe(handler);

    public int GetSubscriptionCount(Type modelType) => broker.GetSubscriptionCount(modelType);

    public void SubscribeBackend(SenderBackendMessageMethod action, ConnectionProviderType providerType) =>
        providers[providerType] = action;

    public void SendBackendMessage(
        IRetryableRequestCallback? callback, IBackendRequestSettings? settings, params ServerRequest[] requests)
    {
        communicationDuplicationChecker.RegisterRequest(requests);
        foreach (var request in requests)
        {
            TagLog.Log<Tags.ClientServerCommunication.Request>(
                $"RequestId {request.RequestId} responseType {request.GetResponseMessageType()?.Name} "
                + $"serviceName {request.GetServiceName()} serviceMethod {request.GetServiceMethodName()}");
            if (providers.ContainsKey(request.GetConnectionProvider()))
                continue;

            Log.Error("Sending message, although backend connection is not yet established");
            callback?.OnError(new NoSessionError());
            return;
        }

        foreach (var batch in requests.GroupBy(request => request.GetConnectionProvider()))
        {
            var manager = new BackendRequestManager([.. batch], providers[batch.Key], settings, callback);
            container.Inject(manager);
            manager.StartSending();
        }
    }

    public void ReceiveBackendMessage(ServerResponse response)
    {
        if (!marketModelDataProvider.IsLoggedIntoWorld())
            return;

        TagLog.Log<Tags.ClientServerCommunication.Response>(
            $"RequestId {response.RequestId} responseType {response.GetType().Name}");
        broker.PubAsOwnType(response);
    }

    public void HandleConnectionError(IError error) => Log.Warning(error.GetLogMessage());
}
