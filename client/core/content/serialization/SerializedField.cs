using System.Reflection;
using Tessary.Client.Core.Api.Json;

namespace Tessary.Client.Core.Content.Serialization;

internal abstract class SerializedField
{
    public static SerializedField Of(FieldInfo info, Serializer serializer) =>
        (SerializedField)Activator.CreateInstance(typeof(SerializedField<>).MakeGenericType(info.FieldType), info, serializer)!;

    public abstract void Write(Stream stream, object owner);

    public abstract void Read(Stream stream, object owner);
}

internal sealed class SerializedField<T>(FieldInfo info, Serializer serializer) : SerializedField
{
    private readonly FieldAccess<T> access = FieldAccess<T>.Of(info);
    private readonly ValuesOf<T> values = new(serializer);

    public override void Write(Stream stream, object owner) => values.Write(stream, access.Get(owner));

    public override void Read(Stream stream, object owner) => access.Set(owner, values.Read(stream));
}
