using Tessary.Api.Json.Codecs;
using Tessary.Api.Records;

namespace Tessary.Api.Json;

/// <summary>Converts the messages that the server sends to JSON.</summary>
public static class ServerResponseWriter
{
    /// <summary>
    /// Writes the members in an order that the client can read in one pass. The name of each response's class must contain the
    /// service and the method, as in <c>Tessary.Api.Services</c>.
    /// </summary>
    public static byte[] Write(IEnumerable<ServerResponse> responses) =>
        WireWriter.ToBytes(ClassTagPosition.First, responses, WriteAll);

    private static void WriteAll(WireWriter writer, IEnumerable<ServerResponse> responses)
    {
        var json = writer.Json;
        json.WriteStartArray();
        foreach (var response in responses)
        {
            var name = ServiceMethod.Of(response.GetType());
            json.WriteStartObject();
            json.WriteString(JsonConsts.CLASS_TAG, nameof(ServerResponseVO));
            json.WriteString(JsonConsts.REQUEST_CLASS_TAG, name.Service);
            json.WriteString(JsonConsts.REQUEST_METHOD_TAG, name.Method);
            json.WriteNumber(JsonConsts.REQUEST_ID_TAG, response.RequestId);
            json.WritePropertyName(JsonConsts.RESPONSE_DATA_TAG);
            Codec<object?>.Instance.Write(writer, response.Data);
            json.WriteEndObject();
        }

        json.WriteEndArray();
    }
}
