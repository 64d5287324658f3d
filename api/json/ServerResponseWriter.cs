using Tessary.Api.Json.Codecs;
using Tessary.Api.Records;

namespace Tessary.Api.Json;

/// <summary>Writes the server's responses as JSON.</summary>
public static class ServerResponseWriter
{
    /// <summary>
    /// Writes the class name first in each JSON object, so that the client can read the object in one pass. Each response's class
    /// must be named after its service and method, such as <c>ResponseCityMapServiceMoveBuilding</c>.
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
