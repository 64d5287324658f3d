using System.Text;
using System.Text.Json;

namespace Tessary.Client.Core.Api.Json.Codecs;

/// <summary>The same few resource ids key nearly every map; each is kept once instead of thousands of times.</summary>
internal static class MapKeys
{
    private const int LongestKept = 48;

    // Not locked: whatever a thread finds in a slot is a whole string, and is compared before it is used.
    private static readonly string?[] Recent = new string?[1024];

    public static string Read(ref Utf8JsonReader json)
    {
        var name = json.ValueSpan;
        if (json.ValueIsEscaped || name.Length > LongestKept)
            return json.GetString()!;

        var hash = 0;
        foreach (var letter in name)
            hash = hash * 31 + letter;
        ref var slot = ref Recent[hash & (Recent.Length - 1)];
        return slot is { } known && Ascii.Equals(name, known) ? known : slot = json.GetString()!;
    }
}
