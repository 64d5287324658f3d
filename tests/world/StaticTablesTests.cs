/*
 * Checks the game's tables, pools and recipes for contradictions, without starting a world, and
 * tests how KnownHashes keeps table hashes in a file. The content tests gather whatever breaks a
 * rule, so that a failure names the entries at fault.
 */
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

        // Without this, a list that came out empty would pass as free of duplicates.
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
    public void The_odds_of_each_pool_add_up_to_100_percent()
    {
        var pools = Feature.All.SelectMany(feature => feature.AddedPools).ToList();

        Assert.NotEmpty(pools);
        Assert.Empty(pools.Where(pool => pool.Chances.Sum(chance => chance.Percent) != 100).Select(pool => pool.Id));
    }

    [Fact]
    public void Each_item_that_a_recipe_takes_can_be_won_or_crafted()
    {
        // Gathers the ids of everything that pools, tournament chests and recipes give.
        var given = Feature.All.SelectMany(feature => feature.AddedPools).SelectMany(pool => pool.Chances)
            .Select(chance => chance.Reward).Concat(TournamentChest.All.SelectMany(chest => chest.Rewards))
            .Concat(Recipe.All.Select(recipe => recipe.Reward)).Select(reward => reward.Id).ToHashSet();

        // Costs are put in upper case to match the reward ids, and those that InstantItem does not
        // know are passed over.
        Assert.DoesNotContain(
            Recipe.All.SelectMany(recipe => recipe.Costs.Keys).Select(cost => cost.ToUpperInvariant()),
            cost => InstantItem.Find(cost) is not null && !given.Contains(cost));
    }

    /// <summary>
    /// Empty means that the text parses to null or to an array without elements. An empty object
    /// would pass.
    /// </summary>
    [Fact]
    public void No_table_is_empty() =>
        Assert.Empty(StaticTables.All.Where(table => JsonNode.Parse(table.Content) is null or JsonArray { Count: 0 })
            .Select(table => table.Name));

    [Fact]
    public void Hashes_are_remembered_until_the_file_or_the_code_is_another()
    {
        var folder = Directory.CreateTempSubdirectory("tessary-tables").FullName;
        var file = Path.Combine(folder, KnownHashes.FileName);
        StaticTables.Table goods = new("Goods", [1]), units = new("Units", [2]);
        var made = 0;

        Assert.Equal(goods.Hash, Ask("tables", goods)["Goods"]);
        Assert.Equal(units.Hash, Ask("events", units)["Units"]);
        // The sets are asked again with the tables swapped. The old hashes must come back, which
        // proves that the factory was not called, so made stays at 2.
        Assert.Equal(goods.Hash, Ask("tables", units)["Goods"]);
        Assert.Equal(units.Hash, Ask("events", goods)["Units"]);
        Assert.Equal(2, made);

        // A hash altered in the file must not be believed, so the table is made a third time. The
        // emptied file then costs a fourth.
        File.WriteAllText(file, File.ReadAllText(file).Replace(goods.Hash, units.Hash));
        Assert.Equal(goods.Hash, Ask("tables", goods)["Goods"]);
        File.WriteAllText(file, "");
        Ask("tables", goods);
        Assert.Equal(4, made);
        Directory.Delete(folder, recursive: true);

        // Uses a new KnownHashes for each question, so that only the file can remember anything.
        IReadOnlyDictionary<string, string> Ask(string set, StaticTables.Table table) => new KnownHashes(folder).Of(set, () =>
        {
            made++;
            return [table];
        });
    }
}
