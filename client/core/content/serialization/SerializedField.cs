using System.Reflection;
using Tessary.Client.Core.Api.Json;

namespace Tessary.Client.Core.Content.Serialization;

internal abstract class SerializedField
{
    /// <summary>Whether a zero is all that is written of it while it is as in a new object.</summary>
    public bool IsZeroWhenNew { get; protected init; }

    public static SerializedField Of(FieldInfo info, Serializer serializer, object newOwner) => (SerializedField)Activator.CreateInstance(
        typeof(SerializedField<>).MakeGenericType(info.FieldType), info, serializer, newOwner)!;

    public abstract void Write(Stream stream, object owner);

    public abstract void Read(Stream stream, object owner);
}

internal sealed class SerializedField<T> : SerializedField
{
    private readonly FieldAccess<T> access;
    private readonly ValuesOf<T> values;

    public SerializedField(FieldInfo info, Serializer serializer, object newOwner)
    {
        (access, values) = (FieldAccess<T>.Of(info), new(serializer));
        var start = access.Get(newOwner);
        IsZeroWhenNew = (start is null || start.Equals(default(T))) && start is not decimal && serializer.Settings.CustomTypeSerializers.Length == 0;
    }

    public override void Write(Stream stream, object owner) => values.Write(stream, access.Get(owner));

    public override void Read(Stream stream, object owner) => access.Set(owner, values.Read(stream));
}
