namespace Tessary.Client.Core.Content.Serialization;

/// <summary>Writes and reads the values of certain types, for example of all arrays.</summary>
public interface IStaticTypeSerializer
{
    bool Handles(Type type);

    /// <summary>
    /// Returns the types of a value's parts, such as the elements of an array. These types are registered together with
    /// <paramref name="type"/>.
    /// </summary>
    IEnumerable<Type> GetSubtypes(Type type);

    void Serialize(Serializer serializer, Type staticType, Stream stream, object? ob);

    object? Deserialize(Serializer serializer, Type staticType, SerializedBytes bytes);
}
