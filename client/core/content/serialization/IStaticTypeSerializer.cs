namespace Tessary.Client.Core.Content.Serialization;

/// <summary>Writes and reads the values of certain types, for example of all arrays.</summary>
public interface IStaticTypeSerializer
{
    bool Handles(Type type);

    /// <summary>The types that values of the given type contain. They are registered together with the given type.</summary>
    IEnumerable<Type> GetSubtypes(Type type);

    void Serialize(Serializer serializer, Type staticType, Stream stream, object? ob);

    object? Deserialize(Serializer serializer, Type staticType, SerializedBytes bytes);
}
