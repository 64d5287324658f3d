namespace Tessary.Client.Core.Phones.Notifications;

/// <summary>Sends HTTP requests to the push gateway. The code that uses the gateway provides the implementation.</summary>
public interface ICoreNetworkHttp
{
    /// <param name="onSuccess">Gets the text of the response.</param>
    /// <param name="onError">Gets a message, and the response if there was one.</param>
    void Put(
        string body,
        string url,
        Action<string, GatewayResponse?> onSuccess,
        Action<string, GatewayResponse?> onError,
        Dictionary<string, List<string>> headers);
}
