namespace Tessary.Client.Core.Communication.Http;

public interface IHttpRequestModelDataProvider
{
    /// <summary>The proxy for every request, or null for a direct connection.</summary>
    Uri? GetProxyAddress();
}
