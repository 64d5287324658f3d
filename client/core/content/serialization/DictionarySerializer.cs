using System.Collections.Concurrent;

namespace Tessary.Client.Core.Content.Serialization;

internal sealed class DictionarySerializer : IStaticTypeSerializer
{
    private readonly ConcurrentDictionary<Type, Map> maps = new();

    public bool Handles(Type type) => type.IsGenericType && type.GetGenericTypeDefinition() == typeof(Dictionary<,>);

    public IEnumerable<Type> GetSubtypes(Type type) => type.GenericTypeArguments;

    public void Serialize(Serializer serializer, Type staticType, Stream stream, object? ob)
    {
        Primitives.WriteLength(stream, ((ICollection?)ob)?.Count);
        if (ob is not null)
            MapOf(staticType).Write(serializer, stream, ob);
    }

    public object? Deserialize(Serializer serializer, Type staticType, Stream stream) =>
        Primitives.ReadLength(stream) is { } count ? MapOf(staticType).Read(serializer, stream, count) : null;

    private Map MapOf(Type type) => maps.GetOrAdd(
        type, static type => (Map)Activator.CreateInstance(typeof(Map<,>).MakeGenericType(type.GenericTypeArguments))!);

    private abstract class Map
    {
        public abstract void Write(Serializer serializer, Stream stream, object map);

        public abstract object Read(Serializer serializer, Stream stream, int count);
    }

    private sealed class Map<TKey, TValue> : Map where TKey : notnull
    {
        public override void Write(Serializer serializer, Stream stream, object map)
        {
            var (keys, values) = (serializer.GetTypeData(typeof(TKey)), serializer.GetTypeData(typeof(TValue)));
            foreach (var (key, value) in (Dictionary<TKey, TValue?>)map)
            {
                keys.Write(serializer, stream, key);
                values.Write(serializer, stream, value);
            }
        }

        public override object Read(Serializer serializer, Stream stream, int count)
        {
            var (keys, values) = (serializer.GetTypeData(typeof(TKey)), serializer.GetTypeData(typeof(TValue)));
            var map = new Dictionary<TKey, TValue?>(count);
            for (var i = 0; i < count; i++)
                map.Add(keys.Read<TKey>(serializer, stream)!, values.Read<TValue>(serializer, stream));
            return map;
        }
    }
}
