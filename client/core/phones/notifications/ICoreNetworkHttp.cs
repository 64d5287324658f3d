namespace Tessary.Client.Core.Phones.Notifications;

/// <summary>Sends the HTTP requests of <see cref="NotificationsNetwork"/> to the push gateway.</summary>
public interface ICoreNetworkHttp
{
    /// <param name="onSuccess">Gets the text of the response, and the response itself.</param>
    /// <param name="onError">Gets a message, and the response if there was one.</param>
    void Put(
        string body,
        string url,
        Action<string, GatewayResponse?> onSuccess,
        Action<string, GatewayResponse?> onError,
        Dictionary<string, List<string>> headers);
}
