namespace Tessary.World.Tests.Features;

public sealed class HeadStartTests() : WorldTest(StartingWorld.HeadStart)
{
    [Theory]
    [InlineData("Humans", "Fountain")]
    [InlineData("Elves", "Moonwell")]
    public async Task Half_an_hour_without_research_or_diamonds_makes_a_village_on_new_land(string people, string sight)
    {
        var client = await NewPlayerAsync(people.ToLowerInvariant());
        var (start, diamonds) = (Clock.GetUtcNow(), (await client.StockAsync())["premium"]);
        var home = await client.FindAsync("residential");

        for (var y = 0; y < 15; y += 5)
            await client.DoAsync(new RequestCityMapServiceUnlockArea(10, y, "research"));
        for (var y = 0; y < 15; y++)
            await Build($"S_{people}_Cobbled", 14, y);
        await Build($"A_{people}_{sight}_1", 10, 0);
        for (var y = 0; y < 8; y += 2)
            await Improve(await Build($"R_{people}_Residential_1", 12, y));
        await Improve(await Build($"P_{people}_Workshop_1", 12, 8));
        var quarry = await Build($"G_{people}_Marble_1", 11, 10);
        await client.DoAsync(new RequestCityProductionServiceStartProduction(quarry.id, 1, 1));
        while (home.level < 5)
            home = await Improve(home);

        Assert.InRange(Clock.GetUtcNow() - start, TimeSpan.Zero, TimeSpan.FromMinutes(30));
        var left = await client.StockAsync();
        Assert.True(left["money"] > 20_000 && left["supplies"] > 2000 && left["premium"] == diamonds);

        async Task<CityMapEntityVO> Build(string id, int x, int y) =>
            Await((await client.AskAsync(new RequestCityMapServicePlaceBuilding(id, x, y))).ResponseData[0]);

        async Task<CityMapEntityVO> Improve(CityMapEntityVO it) =>
            Await((await client.AskAsync(new RequestCityMapServiceUpgradeBuilding(it.id, it.x, it.y))).ResponseData[0]);

        CityMapEntityVO Await(CityMapEntityVO site)
        {
            Assert.True(site.connected);
            Pass(site.state.next_state_transition_in);
            return site;
        }
    }
}
