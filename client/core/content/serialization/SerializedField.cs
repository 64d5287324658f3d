using System.Reflection;
using Tessary.Client.Core.Api.Json;

namespace Tessary.Client.Core.Content.Serialization;

internal abstract class SerializedField
{
    public static SerializedField Of(FieldInfo info, TypeData type) =>
        (SerializedField)Activator.CreateInstance(typeof(SerializedField<>).MakeGenericType(info.FieldType), info, type)!;

    public abstract void Write(Serializer serializer, Stream stream, object owner);

    public abstract void Read(Serializer serializer, Stream stream, object owner);
}

internal sealed class SerializedField<T>(FieldInfo info, TypeData type) : SerializedField
{
    private readonly FieldAccess<T> access = new(info);
    private readonly PrimitivesSerializer<T>? primitive = type.TypeSerializer as PrimitivesSerializer<T>;

    public override void Write(Serializer serializer, Stream stream, object owner) => type.Write(serializer, stream, access.Get(owner));

    public override void Read(Serializer serializer, Stream stream, object owner) =>
        access.Set(owner, primitive is null ? (T?)type.Read(serializer, stream) : primitive.Read(stream));
}
