/*
 * Writes a list as its count followed by its items in order. The work is done by a typed Items
 * object, which ItemsOf creates by reflection on the first use of a list type and keeps in kinds
 * for later calls.
 */
using System.Collections.Concurrent;

namespace Tessary.Client.Core.Content.Serialization;

internal sealed class GenericListSerializer : IStaticTypeSerializer
{
    private readonly ConcurrentDictionary<Type, Items> kinds = new();

    public bool Handles(Type type) => type.IsGenericType && type.IsAssignableTo(typeof(IList));

    public IEnumerable<Type> GetSubtypes(Type type) => type.GenericTypeArguments;

    public void Serialize(Serializer serializer, Type staticType, Stream stream, object? ob)
    {
        // Null is stored as 0, an empty list as 1 and a list of three items as 4, so Deserialize
        // can tell null from empty.
        Primitives.WriteLength(stream, ((IList?)ob)?.Count);
        if (ob is not null)
            ItemsOf(serializer, staticType).Write(stream, ob);
    }

    public object? Deserialize(Serializer serializer, Type staticType, SerializedBytes bytes) =>
        Primitives.ReadLength(bytes) is { } count ? ItemsOf(serializer, staticType).Read(bytes, count) : null;

    /// <summary>
    /// The kept object holds the serializer of the first call, so each Serializer needs its own
    /// GenericListSerializer.
    /// </summary>
    private Items ItemsOf(Serializer serializer, Type type) => kinds.GetOrAdd(type, static (type, serializer) =>
        (Items)Activator.CreateInstance(typeof(Items<>).MakeGenericType(type.GenericTypeArguments), serializer)!, serializer);

    private abstract class Items
    {
        public abstract void Write(Stream stream, object list);

        public abstract object Read(SerializedBytes bytes, int count);
    }

    private sealed class Items<T>(Serializer serializer) : Items
    {
        private readonly ValuesOf<T> items = new(serializer);

        public override void Write(Stream stream, object list)
        {
            // The count is already in the stream, so the list must not change now. Its enumerator
            // throws if it does.
            foreach (var item in (List<T?>)list)
                items.Write(stream, item);
        }

        public override object Read(SerializedBytes bytes, int count)
        {
            var list = new List<T?>(count);
            for (var i = 0; i < count; i++)
                list.Add(items.Read(bytes));
            return list;
        }
    }
}
