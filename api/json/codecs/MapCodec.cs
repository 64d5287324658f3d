/*
 * Converts dictionaries to JSON objects and back. The general codec owns the loop over the
 * members, the class tag, key parsing and the check for duplicates. Its subclasses change only how
 * an entry is read and whether the tag is written. A bad entry costs just that entry, but a
 * duplicate key costs the whole map.
 */
using System.Globalization;
using System.Text.Json;

namespace Tessary.Api.Json.Codecs;

/// <summary>Reads and writes a dictionary as a JSON object.</summary>
internal class MapCodec<TKey, TValue> : Codec<Dictionary<TKey, TValue?>> where TKey : IParsable<TKey>
{
    /// <summary>
    /// Writes the entries in the subclasses too, even though those read entries with their own
    /// code.
    /// </summary>
    protected Codec<TValue> Values { get; } = Codec<TValue>.Instance;

    /// <summary>Whether the written object begins with "__class__": "Dictionary".</summary>
    protected virtual bool IsTagged => false;

    public sealed override bool TryRead(ref WireReader reader, out Dictionary<TKey, TValue?>? value)
    {
        value = null;
        if (reader.Token != JsonTokenType.StartObject)
            return reader.Token == JsonTokenType.Null || reader.Reject(typeof(Dictionary<TKey, TValue>));

        var map = new Dictionary<TKey, TValue?>();
        while (reader.NextMember())
        {
            var name = KnownTexts.Read(ref reader.Json);
            reader.Json.Read();
            // A text under this name is taken as the tag and never becomes an entry, whether or
            // not IsTagged is set.
            if (name == JsonConsts.CLASS_TAG && reader.Token == JsonTokenType.String)
                continue;
            // The entry is read before the key is parsed, so that the reader has passed the value
            // even if the key is bad. An entry with a bad key is dropped without a log. Duplicates
            // are found among parsed keys: with int keys, "1" and "01" are both 1 and collide.
            if (TryReadEntry(ref reader, name, out var entry) && TryParseKey(name, out var key) && !map.TryAdd(key, entry))
            {
                // Moves to the object's end first, because the caller expects the reader on the
                // last token of the value. The Skip inside Reject then has nothing left to do.
                reader.SkipUntilObjectEnd();
                return reader.Reject(typeof(Dictionary<TKey, TValue>), $"The key {name} is there twice.");
            }
        }

        value = map;
        return true;
    }

    protected virtual bool TryReadEntry(ref WireReader reader, string name, out TValue? entry) =>
        Values.TryRead(ref reader, out entry);

    /// <summary>Skips an entry of the wrong type and returns false.</summary>
    protected static bool SkipEntry(ref WireReader reader, string name, string kinds)
    {
        reader.Log?.Breadcrumb($"Could not parse JSON entry {name} in Dictionary({kinds}) ");
        reader.Json.Skip();
        return false;
    }

    protected sealed override void WriteValue(WireWriter writer, Dictionary<TKey, TValue?> value)
    {
        writer.Json.WriteStartObject();
        if (IsTagged)
            writer.Json.WriteString(JsonConsts.Utf8ClassTag, "Dictionary"u8);
        foreach (var (key, entry) in value)
        {
            // Keys that are not texts are formatted culture-free, so that TryParseKey can read
            // them back.
            writer.Json.WritePropertyName(key as string ?? string.Create(CultureInfo.InvariantCulture, $"{key}"));
            Values.Write(writer, entry);
        }

        writer.Json.WriteEndObject();
    }

    private static bool TryParseKey(string name, out TKey key) => TKey.TryParse(name, CultureInfo.InvariantCulture, out key!);
}

internal sealed class JsonDictionaryNiceParser : MapCodec<string, int>
{
    protected override bool IsTagged => true;

    protected override bool TryReadEntry(ref WireReader reader, string name, out int entry)
    {
        entry = 0;
        ref var json = ref reader.Json;
        // A whole number beyond the int range, such as 3000000000, is logged and dropped. A
        // fraction such as 1.5 is dropped without a log.
        if (reader.Token == JsonTokenType.Number)
            return json.TryGetInt32(out entry) || (WireReader.IsInteger(json.ValueSpan) && reader.Reject(typeof(int)));
        if (reader.Token == JsonTokenType.String)
            return int.TryParse(json.ValueSpan, CultureInfo.InvariantCulture, out entry);
        json.Skip();
        return false;
    }
}

internal sealed class JsonIntIntDictionaryNiceParser : MapCodec<int, int>
{
    protected override bool IsTagged => true;

    protected override bool TryReadEntry(ref WireReader reader, string name, out int entry)
    {
        entry = 0;
        // Quoted numbers are not accepted here, unlike in the map from text to int. They are
        // skipped, as are fractions and numbers out of range.
        return (reader.Token == JsonTokenType.Number && reader.Json.TryGetInt32(out entry))
            || SkipEntry(ref reader, name, "int,int");
    }
}

internal sealed class JsonStringStringDictionaryNiceParser : MapCodec<string, string>
{
    protected override bool IsTagged => true;

    protected override bool TryReadEntry(ref WireReader reader, string name, out string? entry)
    {
        entry = reader.Token == JsonTokenType.String ? reader.Json.GetString() : null;
        // Null, numbers and booleans are dropped too, although StringCodec would accept them.
        return entry is not null || SkipEntry(ref reader, name, "string,string");
    }
}
