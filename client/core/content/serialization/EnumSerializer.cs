/*
 * Writes an enum value in the format of its underlying integer type, so that type must be
 * registered as well.
 */
namespace Tessary.Client.Core.Content.Serialization;

internal sealed class EnumSerializer : IStaticTypeSerializer
{
    public bool Handles(Type type) => type.IsEnum;

    public IEnumerable<Type> GetSubtypes(Type type) => [type.GetEnumUnderlyingType()];

    /// <summary>
    /// A boxed enum can be unboxed as its underlying type, so it needs no conversion first.
    /// </summary>
    public void Serialize(Serializer serializer, Type staticType, Stream stream, object? ob) =>
        serializer.GetTypeData(staticType.GetEnumUnderlyingType()).Write(serializer, stream, ob);

    public object Deserialize(Serializer serializer, Type staticType, Stream stream) =>
        Enum.ToObject(staticType, serializer.GetTypeData(staticType.GetEnumUnderlyingType()).Read(serializer, stream)!);
}
