using Tessary.Api;

namespace Tessary.Client.Core.Communication;

internal static class ResponsePublishing
{
    /// <summary>Records what goes wrong instead of throwing, so that one response cannot hold up those behind it.</summary>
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
