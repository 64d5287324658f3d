using System.Text.Json.Nodes;
using Tessary.World.Content;

namespace Tessary.World.Tests;

public sealed class GermanTablesTests
{
    [Fact]
    public void EveryTextOfTheCatalogueIsReplacedAndNothingElse()
    {
        var words = GermanTables.ReadWords();
        var (english, german) = (StaticTables.All.SelectMany(TextsOf).ToList(), GermanTables.All.SelectMany(TextsOf));
        var missing = english.Where(text => IsProse(text) && !words.ContainsKey(text)).Distinct().ToList();

        Assert.True(missing.Count == 0, $"Add these to the de_DE.json of their feature:\n{string.Join('\n', missing)}");
        Assert.Equal(english.Select(text => IsProse(text) ? words[text] : text), german);
    }

    // Ids are lower case or have underscores.
    private static bool IsProse(string text) => text is [>= 'A' and <= 'Z', ..] && !text.Contains('_');

    private static IEnumerable<string> TextsOf(StaticTables.Table table) => TextsIn(JsonNode.Parse(table.Content));

    private static IEnumerable<string> TextsIn(JsonNode? node) => node switch
    {
        JsonArray items => items.SelectMany(TextsIn),
        JsonObject members => members.Where(member => member.Key != "__class__").SelectMany(member => TextsIn(member.Value)),
        _ => [$"{node}"],
    };
}
