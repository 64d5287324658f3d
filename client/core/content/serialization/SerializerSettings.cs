namespace Tessary.Client.Core.Content.Serialization;

public sealed class SerializerSettings
{
    /// <summary>Asked before the built-in ones.</summary>
    public IStaticTypeSerializer[] CustomTypeSerializers { get; init; } = [];
}
