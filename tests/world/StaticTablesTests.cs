using System.Text.Json.Nodes;
using Tessary.World.Content;
using Tessary.World.Features;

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
    public void No_technology_brings_more_than_its_panel_has_room_for() => Assert.Empty(
        from people in People.Both
        from technology in ResearchRecords.Of(people)
        where technology.rewards.Count > 5
        select technology.id);

    [Fact]
    public void No_table_is_empty() =>
        Assert.Empty(StaticTables.All.Where(table => JsonNode.Parse(table.Content) is null or JsonArray { Count: 0 })
            .Select(table => table.Name));
}
