using System.Text;
using System.Text.Json;
using System.Text.RegularExpressions;

namespace Tessary.World.Content;

/// <summary>
/// The catalogue for the German market: every text that <c>catalogue/de_DE.json</c> lists is replaced, the rest stays English.
/// </summary>
internal static partial class GermanTables
{
    public const string Market = "de", Locale = "de_DE";

    private static readonly Lazy<StaticTables.Table[]> Tables = new(Translate);

    public static IReadOnlyList<StaticTables.Table> All => Tables.Value;

    public static Dictionary<string, string> ReadWords()
    {
        using var file = typeof(GermanTables).Assembly.GetManifestResourceStream(Locale)!;
        return JsonSerializer.Deserialize<Dictionary<string, string>>(file)!;
    }

    private static StaticTables.Table[] Translate()
    {
        var literals = ReadWords().ToDictionary(
            word => WireJson.SerializeToString(word.Key), word => WireJson.SerializeToString(word.Value));
        return [.. StaticTables.All.Select(table => new StaticTables.Table(table.Name, Encoding.UTF8.GetBytes(
            Literal()
                .Replace(Encoding.UTF8.GetString(table.Content), text => literals.GetValueOrDefault(text.Value, text.Value)))))];
    }

    [GeneratedRegex("""
        "(?:[^"\\]|\\.)*"
        """)]
    private static partial Regex Literal();
}
