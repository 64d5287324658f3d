namespace Tessary.Client.Core.Content.Serialization;

/// <summary>Writes and reads the values of one kind of declared type.</summary>
public interface IStaticTypeSerializer
{
    bool Handles(Type type);

    /// <summary>The types that values of this one contain; they are registered with it.</summary>
    IEnumerable<Type> GetSubtypes(Type type);

    void Serialize(Serializer serializer, Type staticType, Stream stream, object? ob);

    object? Deserialize(Serializer serializer, Type staticType, SerializedBytes bytes);
}
