using System.Collections.Concurrent;
using System.Reflection;
using System.Runtime.CompilerServices;

namespace Tessary.Client.Core.Content.Serialization;

/// <summary>Writes the id of an object's actual type, or 0 for null, followed by the object's fields.</summary>
internal sealed class ObjectSerializer : IStaticTypeSerializer
{
    private const BindingFlags OwnFields =
        BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    private static readonly ConcurrentDictionary<Type, FieldInfo[]> AllFieldInfos = new();

    /// <summary>The serialized fields of a class, inherited fields first. The fields of each class are sorted by name.</summary>
    public static FieldInfo[] GetFieldInfos(Type type) => AllFieldInfos.GetOrAdd(type, static type =>
    [
        .. type.BaseType is null ? [] : GetFieldInfos(type.BaseType),
        .. type.GetFields(OwnFields)
            .Where(field => !field.IsDefined(typeof(NonSerializedAttribute)))
            .OrderBy(field => field.Name, StringComparer.Ordinal),
    ]);

    public bool Handles(Type type) => true;

    public IEnumerable<Type> GetSubtypes(Type type) => GetFieldInfos(type).Select(field => field.FieldType);

    public void Serialize(Serializer serializer, Type staticType, Stream stream, object? ob)
    {
        RuntimeHelpers.EnsureSufficientExecutionStack();
        var actual = ob is null ? null : serializer.GetTypeData(ob.GetType());
        Primitives.WriteVarint32(stream, actual?.TypeID ?? 0);
        if (actual is null)
            return;
        // A field of type `object` may contain a string or a list, and each of these has its own format.
        if (actual.TypeSerializer != this)
        {
            actual.Write(serializer, stream, ob);
            return;
        }

        foreach (var field in actual.Fields ??= SerializedField.Of(actual.Type, serializer))
            field.Write(stream, ob!);
    }

    public object? Deserialize(Serializer serializer, Type staticType, SerializedBytes bytes)
    {
        RuntimeHelpers.EnsureSufficientExecutionStack();
        var id = Primitives.ReadVarint32(bytes);
        if (id == 0)
            return null;
        if (serializer.GetTypeDataById(id) is not { } actual
            || (actual.Type != staticType && !actual.Type.IsAssignableTo(staticType)))
            throw new InvalidDataException($"The type id {id} names no {staticType}.");
        if (actual.TypeSerializer != this)
            return actual.Read(serializer, bytes);
        var ob = Activator.CreateInstance(actual.Type, nonPublic: true)!;
        foreach (var field in actual.Fields ??= SerializedField.Of(actual.Type, serializer))
        {
            if (!field.IsZeroWhenNew || !bytes.PassZero())
                field.Read(bytes, ob);
        }

        return ob;
    }
}
