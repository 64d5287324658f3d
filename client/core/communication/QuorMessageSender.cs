using Tessary.Api;
using Tessary.Client.Core.Accounts;
using Tessary.Client.Core.Communication.Errors;
using Tessary.Client.Core.Communication.Requests;
using Tessary.Client.Core.Libraries.Messaging;

namespace Tessary.Client.Core.Communication;

/// <summary>Receives the server's responses, and publishes them on the message bus.</summary>
public interface BackendMessageReceiver
{
    /// <summary>
    /// Passes the response to the handlers for this type of response. Ignored while the player is not logged into a world.
    /// </summary>
    void ReceiveBackendMessage(ServerResponse response);

    void HandleConnectionError(IError error);
}

/// <summary>
/// Sends requests to the game server, and passes the server's responses to subscribers. Only for the main thread.
/// </summary>
public interface IQuorMessenger
{
    /// <summary>
    /// Calls the handler for every response of exactly this class, requested or not. The newest subscriber is called first.
    /// </summary>
    void Subscribe<T>(Action<T> handler) where T : ServerResponse;

    void Unsubscribe<T>(Action<T> handler) where T : ServerResponse;

    /// <summary>
    /// Sends the requests as one batch. The callback reports success after all responses have been published, even if the server
    /// has refused a request. Without settings, uses <see cref="BaseBackendRequestSettings.DEFAULT_SETTINGS"/>.
    /// </summary>
    void SendBackendMessage(
        IRetryableRequestCallback? callback, IBackendRequestSettings? settings, params ServerRequest[] requests);

    void SendBackendMessage(IBackendRequestSettings? settings, params ServerRequest[] requests) =>
        SendBackendMessage(null, settings, requests);

    void SendBackendMessage(IRetryableRequestCallback? callback, params ServerRequest[] requests) =>
        SendBackendMessage(callback, null, requests);

    void SendBackendMessage(params ServerRequest[] requests) => SendBackendMessage(null, null, requests);

    int GetSubscriptionCount(Type modelType);
}

/// <summary>Lets each kind of connection register the method that sends its requests.</summary>
public interface MessageBackendSubscriber
{
    void SubscribeBackend(SenderBackendMessageMethod action, ConnectionProviderType providerType);
}

/// <summary>
/// The message bus between the client and the game server. For each batch of requests, a <see cref="BackendRequestManager"/>
/// handles retries and popups.
/// </summary>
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
        UnfinishedTraffic.Current.SendQueued();
        Array.ForEach(requests, RequestOwners.Current.AssignOwner);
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
