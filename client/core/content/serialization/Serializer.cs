using System.Collections.Concurrent;
using System.Security.Cryptography;

namespace Tessary.Client.Core.Content.Serialization;

internal sealed class EnumSerializer : IStaticTypeSerializer
{
    public bool Handles(Type type) => type.IsEnum;

    public IEnumerable<Type> GetSubtypes(Type type) => [type.GetEnumUnderlyingType()];

    public void Serialize(Serializer serializer, Type staticType, Stream stream, object? ob) =>
        serializer.GetTypeData(staticType.GetEnumUnderlyingType()).Write(serializer, stream, ob);

    public object Deserialize(Serializer serializer, Type staticType, SerializedBytes bytes) =>
        Enum.ToObject(staticType, serializer.GetTypeData(staticType.GetEnumUnderlyingType()).Read(serializer, bytes)!);
}

public sealed class SerializerSettings
{
    /// <summary>Type serializers that take precedence over the built-in ones.</summary>
    public IStaticTypeSerializer[] CustomTypeSerializers { get; init; } = [];
}

/// <summary>
/// Reads and writes objects of registered types in a compact binary format. The data contains no names of types or fields, so
/// only a serializer that gives the same types the same ids can read it. Such serializers have the same <see cref="GetSHA256"/>.
/// Safe on any thread.
/// </summary>
public sealed class Serializer
{
    public const uint ObjectTypeId = 1;

    // Each `Serializer` has its own type serializers, because they store details of the types that are registered here.
    private readonly IStaticTypeSerializer[] typeSerializers =
    [
        .. PrimitivesSerializer.All,
        new ArraySerializer(),
        new EnumSerializer(),
        new DictionarySerializer(),
        new GenericListSerializer(),
        new ObjectSerializer(),
    ];

    private readonly ConcurrentDictionary<Type, TypeData> byType = new();
    private readonly Lock modifyLock = new();
    private uint nextAvailableTypeId = ObjectTypeId;
    private volatile TypeData?[] byId = new TypeData?[256];

    /// <summary>Registers the given types and all types that they contain.</summary>
    public Serializer(IEnumerable<Type> rootTypes, SerializerSettings? settings = null) : this(settings) => AddTypes(rootTypes);

    /// <summary>Registers the given types with the given ids, but not the types that they contain.</summary>
    public Serializer(IReadOnlyDictionary<Type, uint> typeMap, SerializerSettings? settings = null) : this(settings) =>
        AddTypes(typeMap);

    private Serializer(SerializerSettings? settings)
    {
        Settings = settings ?? new SerializerSettings();
        Register(typeof(object), ObjectTypeId);
    }

    public SerializerSettings Settings { get; }

    /// <returns>The newly registered types, with their ids.</returns>
    public Dictionary<Type, uint> AddTypes(IEnumerable<Type> rootTypes)
    {
        lock (modifyLock)
        {
            var added = new Dictionary<Type, uint>();
            var waiting = new Stack<Type>(rootTypes);
            while (waiting.TryPop(out var type))
            {
                if (byType.ContainsKey(type))
                    continue;
                while (GetTypeDataById(nextAvailableTypeId) is not null)
                    nextAvailableTypeId++;
                var data = Register(type, nextAvailableTypeId);
                added[type] = data.TypeID;
                foreach (var subtype in data.TypeSerializer.GetSubtypes(type))
                    waiting.Push(subtype);
            }

            return added;
        }
    }

    public void AddTypes(IReadOnlyDictionary<Type, uint> typeMap)
    {
        lock (modifyLock)
        {
            foreach (var (type, id) in typeMap)
            {
                if (id == 0)
                    throw new ArgumentException("TypeID 0 is reserved");
                if (byType.TryGetValue(type, out var known) && known.TypeID == id)
                    continue;
                if (known is not null)
                    throw new ArgumentException($"Type {type} already added with different TypeID");
                if (GetTypeDataById(id) is not null)
                    throw new ArgumentException($"Type with typeID {id} already added");
                if (type.IsAbstract)
                    throw new ArgumentException($"Type {type} is abstract or interface");
                Register(type, id);
            }
        }
    }

    /// <summary>A checksum of all that the data format depends on: the ids, the types, and each field's name and type.</summary>
    public string GetSHA256()
    {
        using var digest = SHA256.Create();
        using (var text = new StreamWriter(new CryptoStream(Stream.Null, digest, CryptoStreamMode.Write)))
        {
            lock (modifyLock)
                Describe(text);
        }

        return Convert.ToHexStringLower(digest.Hash!);
    }

    /// <summary>
    /// Does not write the name of <typeparamref name="T"/>, so <see cref="Deserialize{T}"/> must be called with the same type.
    /// </summary>
    public void Serialize<T>(Stream stream, T value) => Serialize(stream, value, typeof(T));

    public void Serialize(Stream stream, object? value, Type type) =>
        GetTypeSerializer(type).Serialize(this, type, stream, value);

    /// <inheritdoc cref="Deserialize(SerializedBytes, Type)"/>
    public T? Deserialize<T>(SerializedBytes bytes) => (T?)Deserialize(bytes, typeof(T));

    /// <summary>
    /// Throws an exception if the data cannot be read. A wrong length in the data cannot cause a huge allocation.
    /// </summary>
    public object? Deserialize(SerializedBytes bytes, Type type) => GetTypeSerializer(type).Deserialize(this, type, bytes);

    public TypeData GetTypeData(Type type) =>
        byType.TryGetValue(type, out var data) ? data : throw new KeyNotFoundException($"Type {type} is not registered");

    public TypeData? GetTypeDataById(uint typeId) => byId is var known && typeId < known.Length ? known[typeId] : null;

    private void Describe(TextWriter text)
    {
        foreach (var (type, id, serializer) in byId.OfType<TypeData>())
        {
            text.Write('\n');
            text.Write(id);
            text.Write(' ');
            text.Write(type);
            foreach (var field in serializer is ObjectSerializer ? ObjectSerializer.GetFieldInfos(type) : [])
            {
                text.Write(' ');
                text.Write(field.Name);
                text.Write(':');
                text.Write(field.FieldType);
            }
        }
    }

    private TypeData Register(Type type, uint id)
    {
        if (type.ContainsGenericParameters)
            throw new NotSupportedException($"Type {type} contains generic parameters");
        var ids = byId;
        if (id >= ids.Length)
            Array.Resize(ref ids, checked((int)id * 2));
        var data = byType[type] = ids[id] = new TypeData(type, id, GetTypeSerializer(type));
        byId = ids;
        return data;
    }

    private IStaticTypeSerializer GetTypeSerializer(Type type) =>
        Settings.CustomTypeSerializers.Concat(typeSerializers).First(serializer => serializer.Handles(type));
}
