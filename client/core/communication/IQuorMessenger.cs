using Tessary.Client.Core.Api;

namespace Tessary.Client.Core.Communication;

/// <summary>The meeting point of the features and the game server. Main thread only.</summary>
public interface IQuorMessenger
{
    /// <summary>Hears every response of exactly this class, asked for or pushed. The newest subscriber hears it first.</summary>
    void Subscribe<T>(Action<T> handler) where T : ServerResponse;

    void Unsubscribe<T>(Action<T> handler) where T : ServerResponse;

    /// <summary>
    /// Sends the requests as one batch. The callback hears of success after the reply's responses have been published, even if
    /// one of them was a refusal. Without settings, <see cref="BaseBackendRequestSettings.DEFAULT_SETTINGS"/> hold.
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
