using System.Text;
using System.Text.RegularExpressions;
using Microsoft.Extensions.Time.Testing;
using Tessary.World.Features;
using Tessary.World.Storage;

namespace Tessary.World.Tests.Features;

public sealed class AbsenceTests : IDisposable
{
    private const string Gone = "_of_another_version";

    private readonly string folder = Directory.CreateTempSubdirectory("tessary-world").FullName;

    public void Dispose() => Directory.Delete(folder, recursive: true);

    [Fact]
    public async Task A_city_opens_without_any_kind_of_building_and_is_whole_once_that_is_back()
    {
        await using var world = await LocalWorld.StartAsync(
            new() { DataFolder = folder, StartingWorld = StartingWorld.Advanced, Clock = new FakeTimeProvider() });
        using var client = new WireClient(world.Address);
        await client.RegisterAsync();
        var designs = Blueprints.All.Where(each => each.People == People.Humans && each.Role != Role.TownHall)
            .Select(each => each.Design).Distinct().ToList();
        world.Visit(client.Guest.playerId, turn =>
        {
            // What does not stand in the city lies in the inventory, and neighbours and spells have been at work.
            designs.ForEach(
                design => Inventory.Add(turn.City, Inventory.Buildings, Blueprints.Get(People.Humans, design.Key).Id));
            foreach (var building in turn.City.Buildings.DistinctBy(each => each.Blueprint.Design))
            {
                turn.City.AdmiredUntil[building.Id] = turn.Now + 1000;
                turn.City.Enchantments.Add(new Enchantment(Spells.All[0].Id, building.Id, turn.Now + 1000));
            }

            turn.City.PrizesOwed.Add(new PrizeOwed(Prize.Season, [Reward.Building("Windmill")]));
        });
        await client.StartupAsync();
        using var database = new Database(folder);
        var whole = Load();

        foreach (var design in designs)
        {
            Save(whole.Replace(design.BaseName, design.BaseName + Gone, StringComparison.Ordinal));
            var failure = await Record.ExceptionAsync(client.StartupAsync);
            Assert.True(failure is null, $"Without {design.Name} the city does not open: {failure}");
            Save(Load().Replace(Gone, "", StringComparison.Ordinal));
            world.Visit(client.Guest.playerId, turn => _ = turn.City);
            Assert.True(whole == Load(), $"{design.Name} is not back as it was:\n{whole}\n{Load()}");
        }

        // Nor need there be what they are making.
        Save(Regex.Replace(whole, "\"Option\":[1-9]", "\"Option\":99"));
        await client.StartupAsync();

        world.Visit(client.Guest.playerId, turn => turn.Owe(Prize.Season, Reward.Of(Resources.Premium, 5)));
        await client.DoAsync(new RequestPostStartupServiceGetPostStartupData());
        world.Visit(client.Guest.playerId, turn => Assert.Equal(
            "Windmill", Assert.Single(Assert.Single(turn.City.PrizesOwed).Rewards).Id));

        // Each look at what is left to chance is counted.
        string Load() => database.Transact(() => database.Single(
            "SELECT json_remove(CAST(state AS TEXT), '$.Draws') FROM cities", row => row.GetString(0)))!;

        void Save(string state) => database.Transact(
            () => database.Execute("UPDATE cities SET state = CAST($1 AS BLOB)", state));
    }

    [Theory]
    [InlineData("P_Humans_Workshop_3", "A_Humans_Statue_1", "A_Humans_Statue_1|P_Humans_Workshop_3", "", "")]
    [InlineData("S_Humans_Ornate", "A_Humans_Statue_1", "A_Humans_Statue_1", "", "S_Humans_Ornate")]
    [InlineData("Y_Humans_Trader_3", "Y_Humans_Trader_1", "Y_Humans_Trader_3", "Y_Humans_Trader_1", "")]
    [InlineData("Y_Humans_Trader_1", "Y_Humans_Trader_3", "Y_Humans_Trader_3", "Y_Humans_Trader_1", "")]
    public void Whoever_comes_back_finds_a_place_though_another_building_took_theirs(
        string left, string built, string standing, string waiting, string stored)
    {
        var city = Founding.Found(StartingWorld.HeadStart, People.Humans, seed: 1, now: 1_000_000);
        (city.Inventory, var known) = ([], city.Buildings.Count);
        var place = Grid.NearestRoom(city, new Building(0, "Y_Humans_Trader_3", 20, 10))!.Value;
        city.Add(Blueprints.Find(left)!, place.X, place.Y);
        city = Reopen(city, left, left + Gone);
        city.Add(Blueprints.Find(built)!, place.X, place.Y);

        city = Reopen(city, left + Gone, left);

        Assert.Equal(standing, string.Join('|', city.Buildings[known..].Select(each => each.BlueprintId).Order()));
        Assert.Equal(waiting, string.Join('|', city.Absent.Select(each => each.BlueprintId)));
        Assert.Equal(stored, string.Join('|', city.Inventory.Select(item => item.SubType)));
        Assert.All(city.Buildings, each => Assert.True(Grid.HasRoom(city, each.Blueprint, each.X, each.Y, except: each)));
    }

    [Fact]
    public void Without_any_free_ground_a_building_waits_until_there_is_some()
    {
        const string Workshop = "P_Humans_Workshop_1", Statue = "A_Humans_Statue_1";
        var city = Reopen(Founding.Found(StartingWorld.HeadStart, People.Humans, 1, 1_000_000), Workshop, Workshop + Gone);
        while (Grid.NearestRoom(city, new Building(0, Statue, 0, 0)) is { } free)
            city.Add(Blueprints.Find(Statue)!, free.X, free.Y);

        city = Reopen(city, Workshop + Gone, Workshop);
        Assert.Null(city.Find(Role.Workshop));

        city.Buildings.RemoveAll(each => each.BlueprintId == Statue);
        Timeline.CatchUp(city);
        Assert.NotNull(city.Find(Role.Workshop));
    }

    [Fact]
    public void What_the_features_of_another_version_have_saved_is_kept()
    {
        const string Aviary = "\"Aviary\":{\"Owls\":3}";
        var city = Encoding.UTF8.GetString(Founding.Found(StartingWorld.AfterTutorial, People.Elves, 1, 1_000_000).Write());

        var kept = City.Read(Encoding.UTF8.GetBytes($"{city[..^1]},{Aviary}}}")).Write();

        Assert.Contains(Aviary, Encoding.UTF8.GetString(kept));
    }

    private static City Reopen(City city, string id, string otherId)
    {
        var state = Encoding.UTF8.GetString(city.Write()).Replace($"\"{id}\"", $"\"{otherId}\"", StringComparison.Ordinal);
        var reopened = City.Read(Encoding.UTF8.GetBytes(state), city.Now);
        Timeline.CatchUp(reopened);
        return reopened;
    }
}
