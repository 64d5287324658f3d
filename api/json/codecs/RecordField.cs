/*
 * Ties one field of a record class to the codec of its type. Of picks the generic subclass from
 * the field's type at run time, and RecordPlan then calls Read and Write for each record.
 */
using System.Reflection;
using System.Text;
using System.Text.Json;
using Tessary.Api.Records;

namespace Tessary.Api.Json.Codecs;

/// <summary>Reads and writes one field of a record class.</summary>
internal abstract class RecordField(FieldInfo info)
{
    /// <summary>
    /// Unescaped, for comparison with names in the JSON; encodedName is the escaped form for
    /// writing.
    /// </summary>
    public byte[] Name { get; } = Encoding.UTF8.GetBytes(info.Name);

    public static RecordField Of(FieldInfo info) =>
        (RecordField)Activator.CreateInstance(typeof(RecordField<>).MakeGenericType(info.FieldType), info)!;

    /// <summary>Reads the current value into the field. The field stays unchanged if the value does not fit.</summary>
    public abstract void Read(ref WireReader reader, AbstractVO record);

    public abstract void Write(WireWriter writer, AbstractVO record);
}

internal sealed class RecordField<T>(FieldInfo info) : RecordField(info)
{
    private readonly Codec<T> codec = Codec<T>.Instance;
    private readonly JsonEncodedText encodedName = JsonEncodedText.Encode(info.Name);
    private readonly FieldAccess<T> access = FieldAccess<T>.Of(info);

    public override void Read(ref WireReader reader, AbstractVO record)
    {
        // A codec can succeed with null, as the one for records does for a misshapen value. The
        // field is then set to null.
        if (codec.TryRead(ref reader, out var value))
            access.Set(record, value);
    }

    public override void Write(WireWriter writer, AbstractVO record)
    {
        if (access.Get(record) is not { } value)
            return;
        writer.Json.WritePropertyName(encodedName);
        codec.Write(writer, value);
    }
}
