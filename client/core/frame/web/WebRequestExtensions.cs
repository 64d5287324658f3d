namespace Tessary.Client.Core.Frame.Web;

public static class WebRequestExtensions
{
    /// <summary>
    /// Sends the request, and disposes it at the end. A coroutine can yield the result to wait for the reply. After the timeout,
    /// the request is aborted and counts as failed.
    /// </summary>
    public static WebRequestOperation SendWithTimeout(this HttpRequestMessage request, float timeoutInSeconds) =>
        new(request, TimeSpan.FromSeconds(timeoutInSeconds));
}
