using System.Text;
using System.Text.Json;

namespace Tessary.Api.Json;

/// <summary>
/// Keeps recently read texts, so that an id that occurs in thousands of records rarely needs a new string. Each text has a slot,
/// where it replaces the previous text.
/// </summary>
public static class KnownTexts
{
    private const int LongestKept = 48;

    // Threads need no lock. A slot always holds a complete string, and the string is compared before it is used.
    private static readonly string?[] Recent = new string?[1024];

    /// <summary>Returns the text or member name at the reader's position.</summary>
    public static string Read(ref Utf8JsonReader json) =>
        json.ValueIsEscaped ? json.GetString()! : Find(json.ValueSpan) ?? Keep(json.ValueSpan, json.GetString()!);

    /// <summary>Returns the kept string for these UTF-8 bytes, or null if none is found.</summary>
    public static string? Find(ReadOnlySpan<byte> utf8) =>
        utf8.Length <= LongestKept && Recent[PlaceOf(utf8)] is { } known && Ascii.Equals(utf8, known) ? known : null;

    /// <summary>Remembers a text, unless it is long, and returns it.</summary>
    public static string Keep(ReadOnlySpan<byte> utf8, string text) =>
        utf8.Length <= LongestKept ? Recent[PlaceOf(utf8)] = text : text;

    private static int PlaceOf(ReadOnlySpan<byte> utf8)
    {
        var hash = 0;
        foreach (var letter in utf8)
            hash = hash * 31 + letter;
        return hash & (Recent.Length - 1);
    }
}
