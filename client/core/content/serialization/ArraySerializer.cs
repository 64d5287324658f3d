/*
 * Writes a one-dimensional array as its length followed by its elements, and reads it back in the
 * same order. Elements use the format of the declared element type, which must be registered.
 */
namespace Tessary.Client.Core.Content.Serialization;

internal sealed class ArraySerializer : IStaticTypeSerializer
{
    /// <summary>
    /// Throws instead of returning false, because ObjectSerializer would otherwise accept the
    /// array.
    /// </summary>
    public bool Handles(Type type) =>
        type.IsArray
            && (type.GetArrayRank() == 1 ? true : throw new NotSupportedException($"Multi-dim arrays not supported: {type}"));

    /// <summary>
    /// The uint takes an id too. With int[] as the only root type, int[] gets 2, int 3 and uint 4,
    /// so removing it would shift ids given later.
    /// </summary>
    public IEnumerable<Type> GetSubtypes(Type type) => [typeof(uint), type.GetElementType()!];

    public void Serialize(Serializer serializer, Type staticType, Stream stream, object? ob)
    {
        var array = (Array?)ob;
        Primitives.WriteLength(stream, array?.Length);
        if (array is null)
            return;
        var element = serializer.GetTypeData(staticType.GetElementType()!);
        foreach (var item in array)
            element.Write(serializer, stream, item);
    }

    public object? Deserialize(Serializer serializer, Type staticType, SerializedBytes bytes)
    {
        if (Primitives.ReadLength(bytes) is not { } length)
            return null;
        var element = serializer.GetTypeData(staticType.GetElementType()!);
        var array = Array.CreateInstanceFromArrayType(staticType, length);
        for (var i = 0; i < length; i++)
            array.SetValue(element.Read(serializer, bytes), i);
        return array;
    }
}
