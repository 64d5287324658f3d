namespace Tessary.Client.Core.Content.Serialization;

internal sealed class DictionarySerializer : IStaticTypeSerializer
{
    public bool Handles(Type type) => type.IsGenericType && type.GetGenericTypeDefinition() == typeof(Dictionary<,>);

    public IEnumerable<Type> GetSubtypes(Type type) => type.GenericTypeArguments;

    public void Serialize(Serializer serializer, Type staticType, Stream stream, object? ob)
    {
        var map = (IDictionary?)ob;
        Primitives.WriteLength(stream, map?.Count);
        if (map is null)
            return;
        var (key, value) = EntryTypes(serializer, staticType);
        foreach (DictionaryEntry entry in map)
        {
            key.Write(serializer, stream, entry.Key);
            value.Write(serializer, stream, entry.Value);
        }
    }

    public object? Deserialize(Serializer serializer, Type staticType, Stream stream)
    {
        if (Primitives.ReadLength(stream) is not { } count)
            return null;
        var (key, value) = EntryTypes(serializer, staticType);
        var map = (IDictionary)Activator.CreateInstance(staticType)!;
        for (var i = 0; i < count; i++)
            map.Add(key.Read(serializer, stream)!, value.Read(serializer, stream));
        return map;
    }

    private static (TypeData Key, TypeData Value) EntryTypes(Serializer serializer, Type type)
    {
        var arguments = type.GenericTypeArguments;
        return (serializer.GetTypeData(arguments[0]), serializer.GetTypeData(arguments[1]));
    }
}
