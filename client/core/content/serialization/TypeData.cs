namespace Tessary.Client.Core.Content.Serialization;

/// <summary>A registered type. Its id is written before every object of it.</summary>
public sealed record TypeData(Type Type, uint TypeID, IStaticTypeSerializer TypeSerializer)
{
    /// <summary>For an object, once one has been written or read.</summary>
    internal SerializedField[]? Fields { get; set; }

    public void Write(Serializer serializer, Stream stream, object? value) =>
        TypeSerializer.Serialize(serializer, Type, stream, value);

    public object? Read(Serializer serializer, Stream stream) => TypeSerializer.Deserialize(serializer, Type, stream);

    /// <summary>Where the type is known, numbers need not be boxed.</summary>
    internal void Write<T>(Serializer serializer, Stream stream, T? value)
    {
        if (TypeSerializer is PrimitivesSerializer<T> primitive)
            primitive.Write(stream, value);
        else
            Write(serializer, stream, (object?)value);
    }

    /// <inheritdoc cref="Write{T}"/>
    internal T? Read<T>(Serializer serializer, Stream stream) =>
        TypeSerializer is PrimitivesSerializer<T> primitive ? primitive.Read(stream) : (T?)Read(serializer, stream);
}
