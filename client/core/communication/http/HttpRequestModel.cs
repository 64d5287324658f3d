namespace Tessary.Client.Core.Communication.Http;

public interface IHttpRequestModelDataProvider
{
    /// <summary>The proxy for every request, or null for a direct connection.</summary>
    Uri? GetProxyAddress();
}

public interface IHttpRequestModelManipulator
{
    void SetProxyActive(bool isActive);

    /// <param name="proxyAddress">Host and port, without a scheme. An invalid address means no proxy.</param>
    void SetProxyAddress(string proxyAddress);
}

/// <summary>An optional proxy, through which developers can watch the requests.</summary>
public sealed class HttpRequestModel : IHttpRequestModelDataProvider, IHttpRequestModelManipulator
{
    public bool ProxyActive { get; private set; }

    public Uri? ProxyAddress { get; private set; }

    public Uri? GetProxyAddress() => ProxyActive ? ProxyAddress : null;

    public void SetProxyActive(bool isActive) => ProxyActive = isActive;

    public void SetProxyAddress(string proxyAddress) =>
        ProxyAddress = Uri.TryCreate($"http://{proxyAddress}", UriKind.Absolute, out var address) ? address : null;
}
