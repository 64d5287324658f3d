using Tessary.World.Features;

namespace Tessary.World.Tests.Features;

/// <summary>The humans' city after the tutorial: two builders, and a trail from the hall down along x = 17.</summary>
public sealed class ConstructionTests() : WorldTest(StartingWorld.AfterTutorial)
{
    private const string Residence = "R_Humans_Residential_1";
    private const string Trail = "S_Humans_Trail";

    [Fact]
    public async Task A_building_costs_at_once_and_provides_when_its_time_is_up()
    {
        var client = await NewPlayerAsync();
        var before = await client.StockAsync();

        var placed = await client.DoAsync(new RequestCityMapServicePlaceBuilding(Residence, 15, 11));
        var site = Assert.Single(placed.One<ResponseCityMapServicePlaceBuilding>().ResponseData);
        Assert.Equal((15, 11, 10), (site.x, site.y, Assert.IsType<ConstructionVO>(site.state).next_state_transition_in));
        Assert.Equal((before["money"] - 200, before["population"]), (placed.Stock()["money"], placed.Stock()["population"]));

        Pass(7);
        Assert.Equal(3, (await client.DoAsync(new RequestCityMapServiceUpdate())).Entity(site.id).state.next_state_transition_in);
        Pass(1);
        var finished = await client.DoAsync(new RequestCityMapServiceUpdate());
        Assert.IsType<ProducingVO>(finished.Entity(site.id).state);
        Assert.Equal(before["population"] + 20, finished.Stock()["population"]);
        finished.One<ResponseCityResourcesServiceGetCityPopulation>();
    }

    [Theory]
    [InlineData(Residence, 16, 11, "No room here")]
    [InlineData(Residence, 29, 5, "No room here")]
    [InlineData(Residence, -1, 0, "No room here")]
    [InlineData(Residence, int.MaxValue, int.MaxValue, "No room here")]
    [InlineData("R_Elves_Residential_1", 15, 11, "Unknown building")]
    [InlineData("R_Humans_Residential_9", 15, 11, "Unknown building")]
    [InlineData("Z_Humans_WorkerHut_1", 26, 0, "Unknown building")]
    [InlineData("M_Humans_Barracks_1", 18, 10, "Not researched")]
    public async Task A_refused_placing_changes_nothing_and_brings_the_truth(string id, int x, int y, string title)
    {
        var client = await NewPlayerAsync();
        var before = await client.SnapshotAsync();

        var reply = await client.SendAsync(new RequestCityMapServicePlaceBuilding(id, x, y));

        var refusal = Assert.IsType<SoftGameExceptionVO>(RefusalIn(reply));
        Assert.Equal((title, title == "No room here" ? 3000 : 0), (refusal.title, refusal.code));
        Assert.Equal(await client.StockAsync(), reply.Stock());
        Assert.Equal(before, await client.SnapshotAsync());
    }

    [Fact]
    public async Task Builders_population_culture_and_coins_each_set_a_limit()
    {
        var client = await NewPlayerAsync();
        async Task<string> Refused(ServerRequest request) => RefusalIn(await client.SendAsync(request)).title;
        ServerRequest Workshop(int y) => new RequestCityMapServicePlaceBuilding("P_Humans_Workshop_1", 25, y);

        await client.DoAsync(Workshop(0), new RequestCityMapServicePlaceBuilding("P_Humans_Workshop_1", 15, 11));
        Assert.Equal("All builders are busy", await Refused(Workshop(2)));
        Pass(60);
        await client.DoAsync(new RequestCityMapServiceRemoveBuilding((await client.FindAsync("residential")).id));
        Assert.Equal("Not enough population", await Refused(Workshop(2)));

        var hall = await client.FindAsync("main_building");
        Assert.Equal("Not enough resources", await Refused(new RequestCityMapServiceUpgradeBuilding(hall.id, 15, 0)));
        await client.DoAsync(new RequestCityMapServiceRemoveBuilding((await client.FindAsync("culture")).id));
        Assert.Equal("Not enough culture", await Refused(new RequestCityMapServiceUpgradeBuilding(hall.id, 15, 0)));
        Assert.Equal("Cannot be sold", await Refused(new RequestCityMapServiceRemoveBuilding(hall.id)));
    }

    [Fact]
    public async Task Time_stands_still_for_a_building_until_a_street_reaches_it()
    {
        var client = await NewPlayerAsync();
        var site = (await client.AskAsync(new RequestCityMapServicePlaceBuilding(Residence, 24, 6))).ResponseData[0];
        Assert.IsType<ConstructionVO>(Assert.IsType<UnconnectedVO>(site.state).paused_state);
        Pass(1000);

        var paved = (await client.AskAsync(new RequestCityMapServiceReplaceBuildings([Street(23, 6)]))).ResponseData;

        Assert.Equal(10, Assert.IsType<ConstructionVO>(Assert.Single(paved[1]).state).next_state_transition_in);
        Pass(4);
        var cutOff = (await client.AskAsync(new RequestCityMapServiceRemoveBuilding(Assert.Single(paved[0]).id))).ResponseData;
        Assert.Equal(6, Assert.IsType<UnconnectedVO>(Assert.Single(cutOff).state).paused_state.next_state_transition_in);
        Pass(1000);
        var moved = await client.DoAsync(new RequestCityMapServiceMoveBuilding(site.id, 23, 6));
        Assert.Equal(6, Assert.IsType<ConstructionVO>(moved.Entity(site.id).state).next_state_transition_in);
    }

    [Fact]
    public async Task A_row_of_streets_is_laid_whole_or_not_at_all()
    {
        var client = await NewPlayerAsync();
        var before = await client.SnapshotAsync();

        RefusalIn(await client.SendAsync(new RequestCityMapServiceReplaceBuildings([Street(23, 6), Street(15, 0)])));

        Assert.Equal(before, await client.SnapshotAsync());
    }

    [Fact]
    public async Task An_upgrade_can_be_cancelled_for_its_costs_or_hurried_for_the_price_shown()
    {
        var client = await NewPlayerAsync();
        var (home, before) = (await client.FindAsync("residential"), await client.StockAsync());
        ServerRequest Upgrade() => new RequestCityMapServiceUpgradeBuilding(home.id, home.x, home.y);

        var begun = await client.DoAsync(Upgrade());
        var site = Assert.Single(begun.One<ResponseCityMapServiceUpgradeBuilding>().ResponseData);
        Assert.Equal(180, Assert.IsType<UpgradingVO>(site.state).next_state_transition_in);
        Assert.Equal(before["population"], begun.Stock()["population"]);
        Assert.Equal(before, (await client.DoAsync(new RequestCityMapServiceCancelUpgrade(home.id, home.x, home.y))).Stock());

        await client.DoAsync(Upgrade());
        var haggled = await client.SendAsync(new RequestCityMapServiceReduceConstructionTime(home.id, -50));
        Assert.Equal("Price changed", RefusalIn(haggled).title);
        var hurried = await client.DoAsync(new RequestCityMapServiceReduceConstructionTime(home.id, 4));
        Assert.Equal(3, hurried.One<ResponseCityMapServiceReduceConstructionTime>().ResponseData.level);
        Assert.Equal(before["premium"] - 4, hurried.One<ResponseCityResourcesServiceGetPremium>().ResponseData);
        Assert.True(hurried.Stock()["population"] > before["population"]);
    }

    [Fact]
    public async Task Diamonds_make_up_for_what_is_missing_and_a_finished_hall_raises_the_caps()
    {
        var client = await NewPlayerAsync();
        var (hall, before) = (await client.FindAsync("main_building"), await client.StockAsync());

        var after = (await client.DoAsync(new RequestCityMapServiceUpgradeBuildingForPremium(hall.id, 15, 0))).Stock();

        var price = Math.Ceiling((15_000 - before["money"]) * 0.002 + Math.Max(0, 980 - before["supplies"]) * 0.02);
        Assert.Equal((0, before["premium"] - (int)price), (after["money"], after["premium"]));
        Pass(3600);
        var caps =
            (await client.DoAsync(new RequestCityMapServiceUpdate())).One<ResponseCityResourcesServiceUpdateResourceCaps>();
        Assert.Equal(120_000, caps.ResponseData.resources["money"]);
    }

    [Fact]
    public async Task An_upgrade_for_diamonds_pays_out_what_the_building_has_made()
    {
        Assert.Equal(4, await SuppliesAfterUpgrade(secondsOfWork: 300) - await SuppliesAfterUpgrade(secondsOfWork: 0));

        async Task<int> SuppliesAfterUpgrade(int secondsOfWork)
        {
            var client = await NewPlayerAsync();
            var workshop = await client.FindAsync("production");
            Pass(secondsOfWork);
            return (await client.DoAsync(new RequestCityMapServiceUpgradeBuildingForPremium(workshop.id, workshop.x, workshop.y)))
                .Stock()["supplies"];
        }
    }

    [Fact]
    public async Task Land_must_border_on_the_city_and_be_earned_or_paid_for()
    {
        var client = await NewPlayerAsync();
        foreach (var (x, y) in new[] { (5, 0), (11, 0), (15, 0), (15, -5) })
            RefusalIn(await client.SendAsync(new RequestCityMapServiceUnlockArea(x, y, "premium", usePremium: true)));
        RefusalIn(await client.SendAsync(new RequestCityMapServiceUnlockArea(10, 0, "research")));

        var reply = await client.DoAsync(new RequestCityMapServiceUnlockArea(10, 0, "premium", usePremium: true));

        Assert.Equal(50, reply.Stock()["premium"]);
        var offer =
            reply.One<ResponseCityMapServiceUpdateExpansions>().ResponseData.OfType<CityEntityPremiumExpansionVO>().Single();
        Assert.Equal(
            (150, 150), (offer.requirements.resources.resources["premium"], offer.discount.resources.resources["premium"]));
        await client.DoAsync(new RequestCityMapServicePlaceBuilding(Residence, 10, 0));

        World.Visit(client.Guest.playerId, turn =>
        {
            turn.City.Stock.Add("premium", 150);
            turn.City.Sales = [new Sale(1, Sales.Land, "", turn.Now + 60)];
            Expansions.Unlock(turn.City, 10, 5, "premium", usePremium: true);
            Assert.Equal(200 - 150 * 3 / 4, turn.City.Stock["premium"]);
        });
    }

    private static ConstructionRequestVO Street(int x, int y) =>
        new() { cityEntityId = Trail, x = x, y = y, cityMapEntityId = -1 };
}
