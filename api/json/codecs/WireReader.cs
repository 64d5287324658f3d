using System.Runtime.CompilerServices;
using System.Text;
using System.Text.Json;

namespace Tessary.Api.Json.Codecs;

/// <summary>
/// A JSON reader that knows the path to the current value and logs problems. Code that reads a value starts on the value's first
/// token and stops on its last token. To look ahead, copy <see cref="Json"/> and read on with the copy.
/// </summary>
internal ref struct WireReader
{
    private const int MaxDepth = 64;

    public Utf8JsonReader Json;

    private readonly ReadOnlySpan<byte> source;

    // The path to the current value, with one number for each depth. For an object's member, the number is the position of the
    // member's name in the source. For an array's item, the number is `~index`, which is always negative.
    private Steps steps;

    private WireReader(ReadOnlySpan<byte> json, IWireLog? log)
    {
        source = json.StartsWith(Encoding.UTF8.Preamble) ? json[Encoding.UTF8.Preamble.Length..] : json;
        Json = new Utf8JsonReader(
            source, new() { AllowTrailingCommas = true, CommentHandling = JsonCommentHandling.Skip, MaxDepth = MaxDepth });
        Log = log;
    }

    public delegate T ValueReader<out T>(ref WireReader reader);

    public IWireLog? Log { get; }

    public readonly JsonTokenType Token => Json.TokenType;

    /// <summary>The path to the current value, such as <c>[0].responseData.state</c>.</summary>
    public readonly string Path
    {
        get
        {
            var path = new StringBuilder();
            for (var depth = 1; depth <= Json.CurrentDepth; depth++)
            {
                if (steps[depth] < 0)
                {
                    path.Append('[').Append(~steps[depth]).Append(']');
                    continue;
                }

                var name = source[(steps[depth] + 1)..];
                path.Append(depth > 1 ? "." : "").Append(Encoding.UTF8.GetString(name[..name.IndexOf((byte)'"')]));
            }

            return path.ToString();
        }
    }

    /// <summary>Reads a whole JSON document. Returns the default if any part of the text is not valid JSON.</summary>
    public static T? ReadDocument<T>(ReadOnlySpan<byte> json, IWireLog? log, ValueReader<T?> read)
    {
        var reader = new WireReader(json, log);
        try
        {
            reader.Json.Read();
            var value = read(ref reader);
            return reader.Json.Read() ? default : value;
        }
        catch (Exception fault) when (fault is JsonException or InvalidOperationException)
        {
            // The exception's message is not logged, because it can quote the text, which may contain secrets.
            log?.Warning(Complaint(typeof(T), "", $"The text is no valid JSON near byte {reader.Json.BytesConsumed}."));
            return default;
        }
    }

    public static bool IsInteger(ReadOnlySpan<byte> number) => !number.ContainsAny(".eE"u8);

    /// <summary>Returns the text of the current object's "__class__" member, or null if there is none.</summary>
    public static string? FindClassName(Utf8JsonReader ahead)
    {
        while (ahead.Read() && ahead.TokenType == JsonTokenType.PropertyName)
        {
            if (ahead.ValueTextEquals(JsonConsts.Utf8ClassTag))
                return ahead.Read() && ahead.TokenType == JsonTokenType.String ? ahead.GetString() : null;
            ahead.Skip();
        }

        return null;
    }

    /// <summary>Moves to the name of the next member. Returns false at the end of the object.</summary>
    public bool NextMember()
    {
        Json.Read();
        if (Token != JsonTokenType.PropertyName)
            return false;
        steps[Json.CurrentDepth] = (int)Json.TokenStartIndex;
        return true;
    }

    /// <summary>Moves to the first token of the next item. Returns false at the end of the array.</summary>
    public bool NextItem(int index)
    {
        Json.Read();
        if (Token == JsonTokenType.EndArray)
            return false;
        steps[Json.CurrentDepth] = ~index;
        return true;
    }

    /// <summary>
    /// Searches the rest of the current object for a member and stops on its value. If there is no such member, returns false and
    /// stops on the object's end.
    /// </summary>
    public bool AdvanceToMember(string name)
    {
        while (NextMember())
        {
            if (Json.ValueTextEquals(name))
                return Json.Read();
            Json.Skip();
        }

        return false;
    }

    public void SkipUntilObjectEnd()
    {
        while (NextMember())
            Json.Skip();
    }

    /// <summary>Returns whether the current value starts with this token. If not, logs a warning and skips the value.</summary>
    public bool Expect(JsonTokenType token, Type type) => Token == token || Reject(type);

    /// <summary>Logs that the current value cannot be read as this type, skips the value and returns false.</summary>
    public bool Reject(Type type, string? reason = null)
    {
        Log?.Warning(Complaint(type, Path, reason ?? $"This {Token} does not fit."));
        Json.Skip();
        return false;
    }

    private static string Complaint(Type type, string path, string reason) =>
        $"Error parsing json of object: {TypeNames.Of(type)} >>> Skipping object: further information in the next lines: "
        + $"\nMember: {path[(path.LastIndexOf('.') + 1)..]}\nPath:  {path}\nOriginalObject:  {TypeNames.Of(type)} "
        + $"\nError: {reason}\n";

    [InlineArray(MaxDepth + 1)]
    private struct Steps
    {
        private int first;
    }
}
