/*
 * Turns a JSON array into a list of responses. Both public methods lead to
 * WireReader.ReadDocument, which runs ReadAll over the array, and
 * JsonSingleServerResponseConverter decodes the single items.
 */
using System.Text;
using System.Text.Json;
using Tessary.Api.Json.Codecs;

namespace Tessary.Api.Json;

/// <summary>
/// Decodes messages directly from their bytes, without building a document tree. Can be used on any thread.
/// </summary>
public sealed class JsonServerResponsesConverter(IWireLog? log = null) : IServerResponsesConverter
{
    public List<ServerResponse?>? CreateResponses(ReadOnlySpan<byte> body) => WireReader.ReadDocument(body, log, ReadAll);

    public List<ServerResponse?>? CreateResponsesFromString(string text) => CreateResponses(Encoding.UTF8.GetBytes(text));

    private static List<ServerResponse?>? ReadAll(ref WireReader reader)
    {
        if (!reader.Expect(JsonTokenType.StartArray, typeof(List<ServerResponse>)))
            return null;

        var responses = new List<ServerResponse?>();
        for (var index = 0; reader.NextItem(index); index++)
        {
            // Null is tested first because Read also returns null, for an item it refuses: [null,
            // 5] gives a list with one entry, the null.
            if (reader.Token == JsonTokenType.Null)
                responses.Add(null);
            else if (JsonSingleServerResponseConverter.Read(ref reader) is { } response)
                responses.Add(response);
        }

        return responses;
    }
}
