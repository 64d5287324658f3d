/*
 * Decodes one JSON object into a ServerResponse, in a single pass if the names precede the data
 * and otherwise in two. Read collects members in an Envelope and calls ReadData once it meets
 * responseData with a complete header; failing that, ReadAgain starts over from the object's
 * beginning. ReadData takes the response class from ServiceCatalogue or guesses a data type from
 * the JSON, and Fill then decodes the data. All methods move the same reader, so copies of
 * reader.Json serve as bookmarks.
 */
using System.Text.Json;
using Tessary.Api.Json.Codecs;
using Tessary.Api.Records;
using Tessary.Api.Services;

namespace Tessary.Api.Json;

/// <summary>
/// Reads one response. The response names a service and a method, which determine its class and the type of its data.
/// </summary>
internal static class JsonSingleServerResponseConverter
{
    /// <summary>
    /// Reads the current JSON value and stops on its last token. If the value is only a record (see <see cref="AbstractVO"/>),
    /// returns a new response that contains the record. Returns null if the value is neither a response nor a record.
    /// </summary>
    public static ServerResponse? Read(ref WireReader reader)
    {
        if (!reader.Expect(JsonTokenType.StartObject, typeof(ServerResponse)))
            return null;

        // The JSON reader is a struct, so this assignment copies its position, to which the second
        // pass returns.
        var start = reader.Json;
        var header = new Envelope();
        while (reader.NextMember())
        {
            // While the header is incomplete, responseData is treated like any other member,
            // because the type of its data is not yet known.
            if (!header.IsComplete || !reader.Json.ValueTextEquals(JsonConsts.RESPONSE_DATA_TAG))
            {
                header.ReadMember(ref reader);
                continue;
            }

            // Steps from the member name to its value, where ReadData has to start.
            reader.Json.Read();
            var response = ReadData(ref reader, header);
            reader.SkipUntilObjectEnd();
            return response;
        }

        // The second pass may stop anywhere in the object. Restoring the end afterwards lets the
        // caller continue with the next item.
        var end = reader.Json;
        reader.Json = start;
        var late = ReadAgain(ref reader, header);
        reader.Json = end;
        return late;
    }

    // Reads the response again from its beginning, because its data may come before the names of its service and method.
    private static ServerResponse? ReadAgain(ref WireReader reader, Envelope header)
    {
        var start = reader.Json;
        if (reader.AdvanceToMember(JsonConsts.RESPONSE_DATA_TAG))
        {
            reader.Log?.Warning("Not all values found at start of ServerResponse, trying slower dom parsing instead for: "
                + $"{header.Service}method: {header.Method}");
            return ReadData(ref reader, header);
        }

        // The names and the id are known but there is no data. The plain response keeps the id, so
        // it can still be matched to its request.
        if (header.IsComplete)
        {
            reader.Log?.Error($"No responseData property found in {header.Service} method {header.Method}");
            return new ServerResponse(header.Id!.Value);
        }

        // The search for responseData has moved the reader. A bare record is itself the data, so
        // decoding must begin at its opening brace.
        reader.Json = start;
        var isBareRecord = header.Class is not (null or nameof(ServerResponseVO));
        reader.Log?.Warning("Object does not seem to be of type server response" + (isBareRecord ? ", creating vo instead" : ""));
        if (isBareRecord && VoTable.GetTypeForName(header.Class) is { } record)
            return ReadGeneric(ref reader, record, header.Id ?? -1);

        reader.Reject(typeof(ServerResponse), "It has no responseData.");
        return null;
    }

    /// <summary>
    /// Expects the reader on the first token of the data. After a second pass the header may still
    /// be incomplete, and a missing id becomes 0.
    /// </summary>
    private static ServerResponse ReadData(ref WireReader reader, Envelope header)
    {
        var id = header.Id ?? 0;
        if (ServiceCatalogue.FindResponse(header.Service, header.Method) is { } known)
            return ReadKnown(ref reader, known, id);

        reader.Log?.Warning($"Parsing slow generic server Response: {header.Service} method: {header.Method}");
        // The guess works on a copy of the JSON reader, so the real one still stands at the start
        // of the data for ReadGeneric.
        if (GetValueTypeForUnknownResponse(reader.Json) is { } guessed)
            return ReadGeneric(ref reader, guessed, id);

        reader.Json.Skip();
        return new ServerResponse(id);
    }

    /// <summary>
    /// Passes both constructor arguments because this reflection call does not fill in optional
    /// ones.
    /// </summary>
    private static ServerResponse ReadGeneric(ref WireReader reader, Type dataType, int id) => Fill(
        ref reader, (ServerResponse)Activator.CreateInstance(typeof(ServerResponse<>).MakeGenericType(dataType), id, null)!);

    private static ServerResponse ReadKnown(ref WireReader reader, Type responseType, int id)
    {
        var response = (ServerResponse)Activator.CreateInstance(responseType)!;
        response.RequestId = id;
        // A JSON null leaves data of a value type at its default, such as 0 for an int. Null for
        // other types goes through Fill.
        return reader.Token == JsonTokenType.Null && response.DataType!.IsValueType ? response : Fill(ref reader, response);
    }

    /// <summary>
    /// Returns the given response with its data set, or a plain ServerResponse with the same id if
    /// the data is unreadable or null. Callers therefore cannot rely on getting the class they
    /// asked for.
    /// </summary>
    private static ServerResponse Fill(ref WireReader reader, ServerResponse response)
    {
        var data = response is ResponseCityMapServicePlaceBuilding
            ? ReadFlattened(ref reader)
            : Codec.For(response.DataType!).TryReadObject(ref reader, out var value) ? value : null;
        if (data is null)
        {
            reader.Log?.Error($"Error deserializing data of {TypeNames.Of(response.DataType!)}");
            return new ServerResponse(response.RequestId);
        }

        response.Data = data;
        return response;
    }

    // The response to placing a building can contain entities and arrays of entities. All entities go into one list.
    private static List<CityMapEntityVO>? ReadFlattened(ref WireReader reader)
    {
        if (!reader.Expect(JsonTokenType.StartArray, typeof(List<CityMapEntityVO>)))
            return null;

        var entities = new List<CityMapEntityVO>();
        for (var index = 0; reader.NextItem(index); index++)
        {
            // For example, [a, [b, c], d] becomes a, b, c, d. An item or inner array that decodes
            // to null adds nothing.
            if (reader.Token == JsonTokenType.StartArray)
                entities.AddRange(Codec<List<CityMapEntityVO>>.Instance.ReadOrDefault(ref reader) ?? []);
            else if (Codec<CityMapEntityVO>.Instance.ReadOrDefault(ref reader) is { } entity)
                entities.Add(entity);
        }

        return entities;
    }

    /// <summary>
    /// Judges an array by its first item alone: [[7]] gives a list of lists of int, and [7.5] a
    /// list of float. An empty array gives null, as its next token is the closing bracket.
    /// </summary>
    private static Type? GetValueTypeForUnknownResponse(Utf8JsonReader ahead) => ahead.TokenType switch
    {
        JsonTokenType.StartObject => VoTable.GetTypeForName(WireReader.FindClassName(ahead)),
        JsonTokenType.StartArray when ahead.Read() && GetValueTypeForUnknownResponse(ahead) is { } item =>
            typeof(List<>).MakeGenericType(item),
        JsonTokenType.Number => WireReader.IsInteger(ahead.ValueSpan) ? typeof(int) : typeof(float),
        JsonTokenType.String => typeof(string),
        JsonTokenType.True or JsonTokenType.False => typeof(bool),
        _ => null,
    };
}
