using Tessary.Api.Json.Codecs;
using Tessary.Api.Records;

namespace Tessary.Api.Json;

/// <summary>The server's end of a reply or a pushed frame.</summary>
public static class ServerResponseWriter
{
    /// <summary>Writes responses of the catalogue's classes, members in the order that the client reads in one pass.</summary>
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
