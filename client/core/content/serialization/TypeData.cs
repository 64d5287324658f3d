namespace Tessary.Client.Core.Content.Serialization;

/// <summary>A registered type, with the id that stands for the type in the data.</summary>
public sealed record TypeData(Type Type, uint TypeID, IStaticTypeSerializer TypeSerializer)
{
    /// <summary>The serialized fields of a class. They are set when the first object of this class is written or read.</summary>
    internal SerializedField[]? Fields { get; set; }

    public void Write(Serializer serializer, Stream stream, object? value) =>
        TypeSerializer.Serialize(serializer, Type, stream, value);

    public object? Read(Serializer serializer, SerializedBytes bytes) => TypeSerializer.Deserialize(serializer, Type, bytes);
}

/// <summary>Reads and writes values of one type that is known at compile time, so that numbers need not be boxed.</summary>
internal readonly struct ValuesOf<T>(Serializer serializer)
{
    private readonly TypeData type = serializer.GetTypeData(typeof(T));
    private readonly PrimitivesSerializer<T>? primitive =
        serializer.GetTypeData(typeof(T)).TypeSerializer as PrimitivesSerializer<T>;

    public void Write(Stream stream, T? value)
    {
        if (primitive is null)
            type.Write(serializer, stream, value);
        else
            primitive.Write(stream, value);
    }

    public T? Read(SerializedBytes bytes) => primitive is null ? (T?)type.Read(serializer, bytes) : primitive.Read(bytes);
}
