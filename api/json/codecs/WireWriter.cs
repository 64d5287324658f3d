using System.Text.Encodings.Web;
using System.Text.Json;

namespace Tessary.Api.Json.Codecs;

internal readonly record struct WireWriter(Utf8JsonWriter Json, ClassTagPosition ClassTag)
{
    // Does not escape characters such as <, because the text is never put into HTML.
    private static readonly JsonWriterOptions Options = new() { Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping };

    public static byte[] ToBytes<T>(ClassTagPosition classTag, T value, Action<WireWriter, T> write)
    {
        using var buffer = new PooledBuffer();
        using (var json = new Utf8JsonWriter(buffer, Options))
            write(new WireWriter(json, classTag), value);
        return buffer.ToArray();
    }
}
