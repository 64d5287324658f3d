using Tessary.Api;

namespace Tessary.Client.Core.Communication;

internal static class ResponsePublishing
{
    /// <summary>
    /// Publishes a response. Exceptions are recorded instead of thrown, so that the next responses are still published.
    /// </summary>
    public static void Publish(this BackendMessageReceiver receiver, ServerResponse? response)
    {
        try
        {
            if (response is null)
                Record(null);
            else
                receiver.ReceiveBackendMessage(response);
        }
        catch (Exception exception)
        {
            Record(exception);
        }

        void Record(Exception? cause) => ErrorTracking.RecordException(
            "ServerResponseCausedException", $"While processing server response: {response?.GetType().Name}", cause);
    }
}
