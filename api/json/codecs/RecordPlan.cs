using System.Collections.Concurrent;
using System.Reflection;
using System.Text;
using System.Text.Json;
using Tessary.Api.Records;

namespace Tessary.Api.Json.Codecs;

/// <summary>Reads and writes the records of exactly one class. Created when the class is first needed.</summary>
internal sealed class RecordPlan
{
    private static readonly ConcurrentDictionary<Type, RecordPlan> ByType = new();

    private readonly Type type;

    private RecordPlan(Type type)
    {
        this.type = type;
        ClassName = Encoding.UTF8.GetBytes(type.Name);
    }

    public byte[] ClassName { get; }

    // First the fields that the class itself declares, then the fields of its base class, and so on.
    private RecordField[] Fields => field ??=
    [
        .. type.GetFields(BindingFlags.Public | BindingFlags.Instance | BindingFlags.DeclaredOnly)
            .OrderBy(info => info.MetadataToken).Select(RecordField.Of),
        .. type == typeof(AbstractVO) ? [] : Of(type.BaseType!).Fields,
    ];

    public static RecordPlan Of(Type type) => ByType.GetOrAdd(type, static type => new RecordPlan(type));

    /// <summary>Creates a record from the current JSON object. The reader may already be past the class name.</summary>
    public AbstractVO Read(ref WireReader reader)
    {
        var record = (AbstractVO)Activator.CreateInstance(type)!;
        var fields = Fields;
        var next = 0;
        while (reader.NextMember())
        {
            var index = Find(fields, next, reader.Json.ValueIsEscaped ? Unescape(ref reader.Json) : reader.Json.ValueSpan);
            reader.Json.Read();
            if (index < 0 || reader.Token == JsonTokenType.Null)
            {
                reader.Json.Skip();
                continue;
            }

            fields[index].Read(ref reader, record);
            next = index + 1;
        }

        return record;
    }

    public void Write(WireWriter writer, AbstractVO record)
    {
        writer.Json.WriteStartObject();
        if (writer.ClassTag == ClassTagPosition.First)
            writer.Json.WriteString(JsonConsts.Utf8ClassTag, ClassName);
        foreach (var each in Fields)
            each.Write(writer, record);
        if (writer.ClassTag == ClassTagPosition.Last)
            writer.Json.WriteString(JsonConsts.Utf8ClassTag, ClassName);
        writer.Json.WriteEndObject();
    }

    // Members nearly always come in the order of the fields, so the search starts after the field that was found last.
    private static int Find(RecordField[] fields, int start, ReadOnlySpan<byte> name)
    {
        for (var step = 0; step < fields.Length; step++)
        {
            var index = start + step < fields.Length ? start + step : start + step - fields.Length;
            if (name.SequenceEqual(fields[index].Name))
                return index;
        }

        return -1;
    }

    private static byte[] Unescape(ref Utf8JsonReader json) => Encoding.UTF8.GetBytes(json.GetString()!);
}
