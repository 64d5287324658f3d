/*
 * Picks a concrete type for each value and hands the work to that type's codec. When reading, the
 * type comes from the token and the class name; when writing, from the object itself. Lists and
 * dictionaries lead back here for their items.
 */
using System.Text.Json;

namespace Tessary.Api.Json.Codecs;

/// <summary>Reads and writes values of any type. A JSON object that names no record class becomes a dictionary.</summary>
internal sealed class UntypedCodec : Codec<object>
{
    public override bool TryRead(ref WireReader reader, out object? value)
    {
        // The narrowest number type wins: 5 is an int, 3000000000 a long and 1.5 a double. Null
        // goes to the text codec, which returns null.
        var type = reader.Token switch
        {
            JsonTokenType.StartObject =>
                VoTable.GetTypeForName(WireReader.FindClassName(reader.Json)) ?? typeof(Dictionary<string, object>),
            JsonTokenType.StartArray => typeof(List<object>),
            JsonTokenType.Number when reader.Json.TryGetInt32(out _) => typeof(int),
            JsonTokenType.Number when reader.Json.TryGetInt64(out _) => typeof(long),
            JsonTokenType.Number => typeof(double),
            JsonTokenType.True or JsonTokenType.False => typeof(bool),
            _ => typeof(string),
        };
        return For(type).TryReadObject(ref reader, out value);
    }

    protected override void WriteValue(WireWriter writer, object value)
    {
        // For would return this same codec for a bare object, and the call would never end.
        if (value.GetType() == typeof(object))
            throw new NotSupportedException("A bare object has no wire form.");
        For(value.GetType()).WriteObject(writer, value);
    }
}
