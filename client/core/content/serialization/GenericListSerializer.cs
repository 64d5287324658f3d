namespace Tessary.Client.Core.Content.Serialization;

internal sealed class GenericListSerializer : IStaticTypeSerializer
{
    public bool Handles(Type type) => type.IsGenericType && type.IsAssignableTo(typeof(IList));

    public IEnumerable<Type> GetSubtypes(Type type) => type.GenericTypeArguments;

    public void Serialize(Serializer serializer, Type staticType, Stream stream, object? ob) =>
        WriteItems(serializer, staticType.GenericTypeArguments[0], stream, (IList?)ob);

    public object? Deserialize(Serializer serializer, Type staticType, Stream stream)
    {
        if (Primitives.ReadLength(stream) is not { } count)
            return null;
        var element = serializer.GetTypeData(staticType.GenericTypeArguments[0]);
        var list = (IList)Activator.CreateInstance(staticType)!;
        for (var i = 0; i < count; i++)
            list.Add(element.Read(serializer, stream));
        return list;
    }

    internal static void WriteItems(Serializer serializer, Type elementType, Stream stream, IList? items)
    {
        Primitives.WriteLength(stream, items?.Count);
        if (items is null)
            return;
        var element = serializer.GetTypeData(elementType);
        foreach (var item in items)
            element.Write(serializer, stream, item);
    }
}
