/*
 * Makes German copies of the static tables by swapping whole JSON string literals. The first use
 * of All reads the embedded word lists and translates every table; later uses get the same array.
 */
using System.Text;
using System.Text.Json;
using System.Text.RegularExpressions;

namespace Tessary.World.Content;

/// <summary>
/// The catalogue for the German market: every text that a file <c>de_DE.json</c> lists is replaced, the rest stays English. Each
/// feature's folder has such a file.
/// </summary>
internal static partial class GermanTables
{
    public const string Market = "de", Locale = "de_DE";

    private static readonly Lazy<StaticTables.Table[]> Tables = new(Translate);

    public static IReadOnlyList<StaticTables.Table> All => Tables.Value;

    public static Dictionary<string, string> ReadWords()
    {
        var (assembly, words) = (typeof(GermanTables).Assembly, new Dictionary<string, string>());
        foreach (var name in assembly.GetManifestResourceNames().Where(name => name.EndsWith(Locale, StringComparison.Ordinal)))
        {
            using var file = assembly.GetManifestResourceStream(name)!;
            // If two files list the same English text, the one read later wins.
            foreach (var (english, german) in JsonSerializer.Deserialize<Dictionary<string, string>>(file)!)
                words[english] = german;
        }

        return words;
    }

    private static StaticTables.Table[] Translate()
    {
        // Both sides become JSON literals, quotes and escapes included, to compare equal to the
        // text in the tables. Only whole literals match: an entry for "Goods" leaves "Goods and
        // coins" alone.
        var literals = ReadWords().ToDictionary(
            word => WireJson.SerializeToString(word.Key), word => WireJson.SerializeToString(word.Value));
        return [.. StaticTables.All.Select(table => new StaticTables.Table(table.Name, Encoding.UTF8.GetBytes(
            Literal()
                .Replace(Encoding.UTF8.GetString(table.Content), text => literals.GetValueOrDefault(text.Value, text.Value)))))];
    }

    /// <summary>
    /// A backslash is consumed together with the character after it, so an escaped quote inside a
    /// text does not end the match.
    /// </summary>
    [GeneratedRegex("""
        "(?:[^"\\]|\\.)*"
        """)]
    private static partial Regex Literal();
}
