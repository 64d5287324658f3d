using Tessary.World.Features;
using Tessary.World.Game;

namespace Tessary.World.Tests.Features;

public sealed class AdvancedCityTests() : WorldTest(StartingWorld.Advanced)
{
    [Theory]
    [InlineData("humans")]
    [InlineData("elves")]
    public void It_keeps_the_rules_whatever_the_seed(string race)
    {
        for (var seed = 0; seed < 25; seed++)
        {
            var city = Founding.Found(StartingWorld.Advanced, People.Find(race)!, seed, now: 1_000_000);

            var census = Census.Of(city);
            Assert.True(census is { FreePopulation: > 0, FreeCulture: > 0, FreeBuilders: 2 }, $"{census}");
            Assert.InRange(city.Buildings.Count(building => building.Blueprint.Role != Role.Street), 90, 300);
            Assert.All(city.Buildings, building => Assert.True(building.IsConnected, $"{building}"));
            Assert.All(
                city.Buildings, each => Assert.True(Grid.HasRoom(city, each.Blueprint, each.X, each.Y, except: each)));
            Assert.Empty(
                DesignTable.Of(city.People).Select(each => each.Key)
                    .Except(city.Buildings.Select(each => each.Blueprint.Design.Key)));
            Assert.Equal(20, Research.ChapterOf(city));
            Assert.Contains(
                city.Buildings, each => Array.Exists(each.Blueprint.Products, made => made.Resource.StartsWith("sentient")));
        }
    }

    [Fact]
    public void The_seed_decides_the_city()
    {
        static byte[] Found(int seed) => Founding.Found(StartingWorld.Advanced, People.Elves, seed, now: 1_000_000).Write();

        Assert.Equal(Found(1), Found(1));
        Assert.NotEqual(Found(1), Found(2));
    }

    [Fact]
    public async Task A_queue_works_in_order_closes_up_after_a_cancelling_and_hands_its_troops_over_once()
    {
        var client = await NewPlayerAsync();
        var barracks = await client.FindAsync("military");
        await client.DoAsync(new RequestCityProductionServiceCancelProduction(barracks.id, 0));
        var supplies = (await client.StockAsync())["supplies"];
        ServerRequest Train(int minutes) =>
            new RequestCityProductionServiceStartProductions([barracks.id], 1, 3 * minutes * barracks.level);
        static IEnumerable<int> Times(List<ServerResponse> reply) =>
            reply.OfType<ResponseCityProductionServiceGetProductionQueue>().Last().ResponseData.slots
                .Select(slot => slot.remainingTime);

        Assert.Equal([60, 120, 180], Times(await client.DoAsync(Train(1), Train(2), Train(3))));
        Pass(20);
        var cancelled = await client.DoAsync(new RequestCityProductionServiceCancelProduction(barracks.id, 1));
        Assert.Equal([40, 180], Times(cancelled));
        Assert.Equal(supplies - 3 * 4 * 5 * barracks.level, cancelled.Stock()["supplies"]);
        Pass(50);

        var pickup = new RequestCityProductionServicePickupProduction([barracks.id]);
        World.Faults.DropReply("CityProductionService.pickupProduction");
        await Assert.ThrowsAsync<HttpRequestException>(() => client.SendAsync(pickup));
        var reply = await client.DoAsync(pickup);

        var troops = reply.One<ResponseArmyServiceAddUnit>().ResponseData;
        Assert.Equal(("hb_lm_3", 3 * barracks.level), (troops.unitTypeId, troops.size));
        Assert.Equal(170, reply.Entity(barracks.id).state.next_state_transition_in);
        Assert.Equal(600 + 3 * barracks.level, (await client.StartupAsync()).army_details.unitSquads[0].size);
    }

    [Theory]
    [InlineData(50, "10, 120, 180")]
    [InlineData(100, "80, 180")]
    [InlineData(3600, "")]
    public async Task An_item_shortens_a_whole_queue(int seconds, string left)
    {
        var client = await NewPlayerAsync();
        World.Visit(client.Guest.playerId, turn =>
        {
            var barracks = turn.City.Find(Role.Barracks)!;
            Order Training(int seconds, int due) => new(barracks.Id, Option: 1, Amount: 1, seconds, turn.Now + due);
            turn.City.Orders = [Training(60, due: 60), Training(120, due: 180), Training(180, due: 360)];

            Assert.True(Production.Shorten(turn.City, barracks, seconds));

            var slots = BuildingRecords.QueueOf(turn.City, barracks).slots;
            Assert.Equal(left, string.Join(", ", slots.Select(slot => slot.remainingTime)));
        });
    }

    [Fact]
    public async Task A_second_barracks_is_refused_and_a_better_street_replaces_the_one_beneath()
    {
        var client = await NewPlayerAsync();
        var before = (await client.StartupAsync()).city_map.entities;
        var trail = before.First(entity => entity.cityentity_id == "S_Humans_Trail");
        var second = await client.SendAsync(new RequestCityMapServicePlaceBuilding("M_Humans_Barracks_1", 0, 36));
        Assert.Equal("Already built", RefusalIn(second).title);

        await client.DoAsync(new RequestCityMapServiceReplaceBuildings(
            [new() { cityEntityId = "S_Humans_Ornate", x = trail.x, y = trail.y, cityMapEntityId = trail.id }]));

        var after = (await client.StartupAsync()).city_map.entities;
        Assert.Equal("S_Humans_Ornate", after.Single(entity => (entity.x, entity.y) == (trail.x, trail.y)).cityentity_id);
        Assert.Equal(before.Count, after.Count);
    }
}
