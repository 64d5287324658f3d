using Tessary.Api;
using Tessary.Api.Json;

namespace Tessary.Client.Core.Communication.Http;

/// <summary>Decodes a reply on a worker thread. The result is null if the reply cannot be read.</summary>
internal sealed class ParseJsonBackgroundTask(
    byte[] body, IServerResponsesConverter converter, Action<List<ServerResponse?>?> parsed)
    : AbstractCallbackBackgroundTask<List<ServerResponse?>?>(parsed)
{
    public override List<ServerResponse?>? DoBackgroundWork()
    {
        Exception? cause = null;
        try
        {
            if (converter.CreateResponses(body) is { } responses)
                return responses;
        }
        catch (Exception exception)
        {
            cause = exception;
        }

        // Reports only the body's length, because the text may hold tokens and other players' messages.
        ErrorTracking.RecordException("ServerResponseParsingFailed", $"For response data: {body.Length} bytes", cause);
        return null;
    }
}
