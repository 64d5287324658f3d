namespace Tessary.Client.Core.Frame.Web;

public static class WebRequestExtensions
{
    /// <summary>
    /// Sends the request and takes it over. Yield the result; one that is not over in time is aborted and fails.
    /// </summary>
    public static WebRequestOperation SendWithTimeout(this HttpRequestMessage request, float timeoutInSeconds) =>
        new(request, TimeSpan.FromSeconds(timeoutInSeconds));
}
