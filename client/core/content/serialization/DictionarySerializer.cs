/*
 * Writes a dictionary as its count followed by each key and its value, and reads it back in that
 * order. The types are known only at run time, so MapOf creates a typed Map by reflection on the
 * first use of a dictionary type, and later calls take it from maps.
 */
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
            MapOf(serializer, staticType).Write(stream, ob);
    }

    public object? Deserialize(Serializer serializer, Type staticType, SerializedBytes bytes) =>
        Primitives.ReadLength(bytes) is { } count ? MapOf(serializer, staticType).Read(bytes, count) : null;

    /// <summary>
    /// A Map keeps the serializer it was created with, and the type is the only key, so one
    /// DictionarySerializer must not be shared between Serializers.
    /// </summary>
    private Map MapOf(Serializer serializer, Type type) => maps.GetOrAdd(type, static (type, serializer) =>
        (Map)Activator.CreateInstance(typeof(Map<,>).MakeGenericType(type.GenericTypeArguments), serializer)!, serializer);

    private abstract class Map
    {
        public abstract void Write(Stream stream, object map);

        public abstract object Read(SerializedBytes bytes, int count);
    }

    private sealed class Map<TKey, TValue>(Serializer serializer) : Map where TKey : notnull
    {
        private readonly ValuesOf<TKey> keys = new(serializer);
        private readonly ValuesOf<TValue> values = new(serializer);

        public override void Write(Stream stream, object map)
        {
            foreach (var (key, value) in (Dictionary<TKey, TValue?>)map)
            {
                keys.Write(stream, key);
                values.Write(stream, value);
            }
        }

        public override object Read(SerializedBytes bytes, int count)
        {
            // ReadLength has already limited count by the number of bytes left.
            var map = new Dictionary<TKey, TValue?>(count);
            // Add throws on a duplicate or null key, so such data ends in an exception and no
            // entry is overwritten.
            for (var i = 0; i < count; i++)
                map.Add(keys.Read(bytes)!, values.Read(bytes));
            return map;
        }
    }
}
