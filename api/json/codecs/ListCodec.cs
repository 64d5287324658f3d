using System.Text.Json;

namespace Tessary.Api.Json.Codecs;

/// <summary>
/// Reads and writes lists. An item that does not fit the type is left out or, in a list of records, replaced by null.
/// </summary>
internal sealed class ListCodec<T> : Codec<List<T?>>
{
    private readonly Codec<T> items = Codec<T>.Instance;

    public override bool TryRead(ref WireReader reader, out List<T?>? value)
    {
        value = null;
        if (reader.Token != JsonTokenType.StartArray)
            return reader.Token == JsonTokenType.Null || reader.Reject(typeof(List<T>));

        value = [];
        for (var index = 0; reader.NextItem(index); index++)
        {
            if (items.TryRead(ref reader, out var item))
                value.Add(item);
        }

        return true;
    }

    protected override void WriteValue(WireWriter writer, List<T?> value)
    {
        writer.Json.WriteStartArray();
        foreach (var item in value)
            items.Write(writer, item);
        writer.Json.WriteEndArray();
    }
}
