using System.Reflection;
using Tessary.Api.Json;

namespace Tessary.Client.Core.Content.Serialization;

/// <summary>One field of a class.</summary>
internal abstract class SerializedField
{
    /// <summary>
    /// Whether the field's initial value is written as a single zero byte. A new object already has this value, so a reader can
    /// skip the byte.
    /// </summary>
    public bool IsZeroWhenNew { get; private set; }

    /// <summary>The fields of a class, in the order in which they are written.</summary>
    public static SerializedField[] Of(Type type, Serializer serializer)
    {
        var newOne = Activator.CreateInstance(type, nonPublic: true)!;
        var written = new MemoryStream();
        return Array.ConvertAll(ObjectSerializer.GetFieldInfos(type), info =>
        {
            var field = Of(info, serializer.GetTypeData(info.FieldType), serializer);
            written.SetLength(0);
            field.Write(written, newOne);
            field.IsZeroWhenNew = written.Length == 1 && written.GetBuffer()[0] == 0;
            return field;
        });
    }

    public abstract void Write(Stream stream, object owner);

    public abstract void Read(SerializedBytes bytes, object owner);

    // The first four types are the most common. Naming them lets their code be compiled ahead of time, and avoids boxing.
    private static SerializedField Of(FieldInfo info, TypeData type, Serializer serializer) => type.TypeSerializer switch
    {
        PrimitivesSerializer<string> texts => new PrimitiveField<string>(info, texts),
        PrimitivesSerializer<int> numbers => new PrimitiveField<int>(info, numbers),
        PrimitivesSerializer<double> numbers => new PrimitiveField<double>(info, numbers),
        PrimitivesSerializer<bool> flags => new PrimitiveField<bool>(info, flags),
        _ => new ObjectField(info, type, serializer),
    };
}

internal sealed class PrimitiveField<T>(FieldInfo info, PrimitivesSerializer<T> values) : SerializedField
{
    private readonly FieldAccess<T> access = FieldAccess<T>.Of(info);

    public override void Write(Stream stream, object owner) => values.Write(stream, access.Get(owner));

    public override void Read(SerializedBytes bytes, object owner) => access.Set(owner, values.Read(bytes));
}

internal sealed class ObjectField(FieldInfo info, TypeData type, Serializer serializer) : SerializedField
{
    public override void Write(Stream stream, object owner) => type.Write(serializer, stream, info.GetValue(owner));

    public override void Read(SerializedBytes bytes, object owner) => info.SetValue(owner, type.Read(serializer, bytes));
}
