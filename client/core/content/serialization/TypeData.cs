using System.Reflection;

namespace Tessary.Client.Core.Content.Serialization;

/// <summary>A registered type. Its id is written before every object of it.</summary>
public sealed record TypeData(Type Type, uint TypeID, IStaticTypeSerializer TypeSerializer)
{
    /// <summary>For an object, once one has been written or read.</summary>
    internal (FieldInfo Info, TypeData Data)[]? Fields { get; set; }

    public void Write(Serializer serializer, Stream stream, object? value) =>
        TypeSerializer.Serialize(serializer, Type, stream, value);

    public object? Read(Serializer serializer, Stream stream) => TypeSerializer.Deserialize(serializer, Type, stream);
}
