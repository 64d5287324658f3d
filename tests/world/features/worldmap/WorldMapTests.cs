using Tessary.World.Features;

namespace Tessary.World.Tests.Features;

public sealed class WorldMapTests() : WorldTest(StartingWorld.Advanced)
{
    [Fact]
    public async Task Neighbours_are_told_how_a_city_has_changed()
    {
        var (first, second) = (await NewPlayerAsync(), await NewPlayerAsync());
        await second.DoAsync(new RequestCityResourcesServiceGetResources());
        await first.DoAsync(new RequestCityResourcesServiceGetResources());
        World.Visit(second.Guest.playerId, turn => turn.Player.Portrait = "ship");

        var told = (await first.DoAsync(new RequestCityResourcesServiceGetResources()))
            .One<ResponseWorldMapServiceUpdateMapArea>().ResponseData;

        Assert.Equal("ship", told.SelectMany(area => area.provinces).OfType<PlayerProvinceVO>()
            .Single(city => city.player_id == second.Guest.playerId).avatar);
        Assert.Empty(
            (await first.DoAsync(new RequestCityResourcesServiceGetResources())).OfType<ResponseWorldMapServiceUpdateMapArea>());
    }

    [Fact]
    public async Task The_relic_that_raises_a_boost_tells_by_which_factors()
    {
        var player = await NewPlayerAsync();
        World.Visit(player.Guest.playerId, turn =>
        {
            var province = new Province(9, 9, []);
            turn.City.Provinces.Add(province);
            var relic = Territory.GoodOf(province.Column, province.Row).Relic;
            turn.City.Stock.Add(relic, 4 - turn.City.Stock[relic]);

            var boost = Encounters.Solve(turn, province, 0).encounterRewards.OfType<ModifierRewardVO>().First();
            Assert.Equal((1.1, 1.25), (boost.oldValue, boost.newValue));
        });
    }

    [Fact]
    public async Task The_province_that_a_scout_is_on_its_way_to_is_offered_to_no_other()
    {
        var player = await NewPlayerAsync();
        var map = (await player.AskAsync(new RequestWorldMapServiceFetchInitialWorldMapData())).ResponseData;
        var goal = map.locations_to_scout.First(each => each.state == "UNLOCKED").location;

        var left = (await player.AskAsync(new RequestWorldMapScoutServiceStartScouting(goal.r, goal.q)))
            .ResponseData.locations_to_scout;

        Assert.Equal(map.locations_to_scout.Count - 1, left.Count);
        Assert.DoesNotContain(left, each => (each.location.r, each.location.q) == (goal.r, goal.q));
    }

    [Fact]
    public async Task Scouts_who_are_back_report_without_being_paid_for_haste()
    {
        var player = await NewPlayerAsync();
        World.Visit(player.Guest.playerId, turn => turn.City.Scout = new Scout(9, 9, 60, turn.Now - 60));
        var diamonds = (await player.StockAsync())["premium"];

        await player.DoAsync(new RequestWorldMapScoutServiceInstantFinish(9, 9, 1));

        Assert.Equal(diamonds, (await player.StockAsync())["premium"]);
    }

    [Fact]
    public async Task Whoever_has_reached_the_last_chapter_can_scout_for_ever()
    {
        var player = await NewPlayerAsync();
        World.Visit(player.Guest.playerId, turn =>
        {
            turn.City.Researched.UnionWith(Technologies.All.Select(technology => technology.Key));
            for (var known = 0; known < 300; known++)
            {
                var (column, row) = Scouting.Frontier(turn.City).First();
                turn.City.Provinces.Add(new Province(column, row, [.. Enumerable.Range(0, Province.Encounters)]));
            }

            Assert.Contains(
                Scouting.Frontier(turn.City), cell => Scouting.StateOf(turn.City, cell.Column, cell.Row) == "UNLOCKED");
        });
    }

    [Fact]
    public async Task Players_who_live_near_each_other_find_each_other_on_the_map()
    {
        List<WireClient> players = [];
        while (players.Count < 4)
        {
            players.Add(await NewPlayerAsync());
            await players[^1].DoAsync(new RequestCityResourcesServiceGetResources());
        }

        var ids = (from column in Enumerable.Range(-3, 6) from row in Enumerable.Range(-3, 6) select $"{column},{row}").ToList();
        foreach (var player in players)
        {
            var areas = await player.AskAsync(new RequestWorldMapServiceFetchAreas(ids));

            var cities = areas.ResponseData.SelectMany(area => area.provinces).OfType<PlayerProvinceVO>();
            Assert.Empty(players.Select(other => other.Guest.playerId).Except(cities.Select(city => city.player_id)));
        }
    }

    [Fact]
    public async Task Scouting_technologies_lower_the_price_by_a_quarter()
    {
        var player = await NewPlayerAsync();
        World.Visit(player.Guest.playerId, turn =>
        {
            var price = Scouting.CostOf(turn.City, 9, 9);
            Assert.True(turn.City.Researched.Remove("scouting_1"));
            Assert.Equal(0.75 * Scouting.CostOf(turn.City, 9, 9), price, 1d);
        });
    }
}
