using System.Text.Json.Nodes;
using Tessary.World.Content;

namespace Tessary.World.Tests;

public sealed class StaticTablesTests
{
    [Fact]
    public void Each_effect_has_a_number_of_its_own()
    {
        var effects = StaticTables.All.Single(table => table.Name.EndsWith("effects.EffectConfigs"));

        var numbers = JsonNode.Parse(effects.Content)!.AsArray().Select(effect => (int)effect!["effectId"]!).ToList();

        Assert.NotEmpty(numbers);
        Assert.Empty(numbers.GroupBy(number => number).Where(same => same.Count() > 1).Select(same => same.Key));
    }

    [Fact]
    public void No_table_is_empty() =>
        Assert.Empty(StaticTables.All.Where(table => JsonNode.Parse(table.Content) is null or JsonArray { Count: 0 })
            .Select(table => table.Name));
}
