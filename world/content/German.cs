using System.Text;
using System.Text.Json;
using System.Text.RegularExpressions;
using Tessary.World.Hosting;

namespace Tessary.World.Content;

/// <summary>
/// Translates the world's English texts into German. The files <c>de_DE.json</c> beside the code contain the translations.
/// </summary>
internal static partial class German
{
    public const string Market = "de", Locale = "de_DE";

    private const string Untouched = "\u200B";

    private static readonly Lazy<Dictionary<string, string>> Words = new(ReadWords);

    private static readonly Lazy<Dictionary<string, string>> Literals = new(() => Words.Value.ToDictionary(
        word => WireJson.SerializeToString(word.Key), word => WireJson.SerializeToString(word.Value)));

    private static readonly Lazy<(Regex English, string German)[]> Patterns = new(() =>
    [
        .. Words.Value.Where(word => word.Key.Contains("{0}")).Select(word => (
            new Regex($@"\A{Slot().Replace(Regex.Escape(word.Key), "(.+?)")}\z", RegexOptions.Compiled), word.Value)),
    ]);

    /// <param name="place">The id of a market, such as "de", or of its gate to a world, such as "de2".</param>
    public static bool IsSpokenIn(string place) => place.StartsWith(Market, StringComparison.Ordinal);

    public static Dictionary<string, string> ReadWords()
    {
        var assembly = typeof(German).Assembly;
        var words = new Dictionary<string, string>();
        foreach (var name in assembly.GetManifestResourceNames().Where(name => name.EndsWith(Locale, StringComparison.Ordinal)))
        {
            using var file = assembly.GetManifestResourceStream(name)!;
            foreach (var (english, german) in JsonSerializer.Deserialize<Dictionary<string, string>>(file)!)
                words[english] = german;
        }

        foreach (var (english, german) in Locals.Names)
            words[english] = german;
        return words;
    }

    /// <summary>Returns the German translation of a text, or null if there is none.</summary>
    public static string? Of(string text)
    {
        if (Words.Value.TryGetValue(text, out var known))
            return known;
        foreach (var (english, german) in Patterns.Value)
        {
            if (english.Match(text) is not { Success: true } match)
                continue;
            object[] parts = [.. match.Groups.Values.Skip(1)
                .Select(part => Words.Value.GetValueOrDefault(part.Value, part.Value))];
            return string.Format(null, german, parts);
        }

        return null;
    }

    /// <summary>Keeps a player's text from being translated, by adding an invisible character if necessary.</summary>
    public static string KeepAsWritten(string text) =>
        AsWritten(text) is var plain && Of(plain) is null ? plain : Untouched + plain;

    /// <summary>Removes the invisible character that <see cref="KeepAsWritten"/> may have added.</summary>
    public static string AsWritten(string text) => text.Replace(Untouched, "");

    /// <summary>Translates all texts in a piece of JSON.</summary>
    public static byte[] Translate(ReadOnlySpan<byte> json) => Encoding.UTF8.GetBytes(Literal().Replace(
        Encoding.UTF8.GetString(json), match => Literals.Value.GetValueOrDefault(match.Value) ?? Fit(match.Value)));

    public static Reply Translate(Reply reply) => reply.Body.IsEmpty ? reply : reply with { Body = Translate(reply.Body.Span) };

    // Translates texts with placeholders. Each of these texts must begin with a capital letter and contain a space.
    private static string Fit(string literal) =>
        char.IsUpper(literal[1]) && literal[^1] == '"' && literal.Contains(' ')
        && Of(JsonSerializer.Deserialize<string>(literal)!) is { } german
            ? WireJson.SerializeToString(german)
            : literal;

    // Matches a JSON string. The name of a property is matched with its colon, so it is not translated.
    [GeneratedRegex("""
        "(?:[^"\\]|\\.)*":?
        """)]
    private static partial Regex Literal();

    [GeneratedRegex(@"\\\{\d}")]
    private static partial Regex Slot();
}
