using System.Collections.Concurrent;

namespace Tessary.Client.Core.Content.Serialization;

internal sealed class GenericListSerializer : IStaticTypeSerializer
{
    private readonly ConcurrentDictionary<Type, Items> kinds = new();

    public bool Handles(Type type) => type.IsGenericType && type.IsAssignableTo(typeof(IList));

    public IEnumerable<Type> GetSubtypes(Type type) => type.GenericTypeArguments;

    public void Serialize(Serializer serializer, Type staticType, Stream stream, object? ob)
    {
        Primitives.WriteLength(stream, ((IList?)ob)?.Count);
        if (ob is not null)
            ItemsOf(staticType).Write(serializer, stream, ob);
    }

    public object? Deserialize(Serializer serializer, Type staticType, Stream stream) =>
        Primitives.ReadLength(stream) is { } count ? ItemsOf(staticType).Read(serializer, stream, count) : null;

    private Items ItemsOf(Type type) => kinds.GetOrAdd(
        type, static type => (Items)Activator.CreateInstance(typeof(Items<>).MakeGenericType(type.GenericTypeArguments))!);

    private abstract class Items
    {
        public abstract void Write(Serializer serializer, Stream stream, object list);

        public abstract object Read(Serializer serializer, Stream stream, int count);
    }

    private sealed class Items<T> : Items
    {
        public override void Write(Serializer serializer, Stream stream, object list)
        {
            var type = serializer.GetTypeData(typeof(T));
            foreach (var item in (List<T?>)list)
                type.Write(serializer, stream, item);
        }

        public override object Read(Serializer serializer, Stream stream, int count)
        {
            var type = serializer.GetTypeData(typeof(T));
            var list = new List<T?>(count);
            for (var i = 0; i < count; i++)
                list.Add(type.Read<T>(serializer, stream));
            return list;
        }
    }
}
