using System.Text;
using Tessary.Api.Json.Codecs;

namespace Tessary.Api.Json;

/// <summary>
/// Converts a single value to JSON and back: a record, a number, a text, or a list or map of these. Can be used on any thread.
/// </summary>
public static class WireJson
{
    /// <summary>Returns compact JSON in UTF-8, without a byte-order mark. A record's null fields are left out.</summary>
    public static byte[] Serialize<T>(T value, ClassTagPosition classTag = ClassTagPosition.First) =>
        WireWriter.ToBytes(classTag, value, static (writer, value) => Codec<T>.Instance.Write(writer, value));

    public static string SerializeToString<T>(T value, ClassTagPosition classTag = ClassTagPosition.First) =>
        Encoding.UTF8.GetString(Serialize(value, classTag));

    /// <summary>
    /// Never throws for bad input. Returns the default if the text is not valid JSON or holds another kind of value. An inner
    /// value that cannot be read is left out or becomes null. A record can be of a subclass of <typeparamref name="T"/>.
    /// </summary>
    public static T? Deserialize<T>(ReadOnlySpan<byte> json, IWireLog? log = null) =>
        WireReader.ReadDocument(json, log, Codec<T>.Instance.ReadOrDefault);

    /// <inheritdoc cref="Deserialize{T}(ReadOnlySpan{byte}, IWireLog?)"/>
    public static T? Deserialize<T>(string json, IWireLog? log = null) => Deserialize<T>(Encoding.UTF8.GetBytes(json), log);
}
