namespace Tessary.Client.Core.Communication.Http;

public interface IHttpRequestModelManipulator
{
    void SetProxyActive(bool isActive);

    /// <param name="proxyAddress">Host and port, without a scheme. Anything else means no proxy.</param>
    void SetProxyAddress(string proxyAddress);
}
