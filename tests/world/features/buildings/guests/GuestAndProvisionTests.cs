using Tessary.World.Features;

namespace Tessary.World.Tests.Features;

public sealed class GuestAndProvisionTests() : WorldTest(StartingWorld.Advanced)
{
    [Fact]
    public async Task A_portal_takes_whole_loads_only_and_what_is_missing_can_be_paid_for_if_it_is_for_sale()
    {
        var client = await NewPlayerAsync();
        var (id, stock) = ((await client.FindAsync("portal")).id, await client.StockAsync());
        foreach (var amount in new[] { 0, 1, 19, 21, 40 })
            RefusalIn(await client.SendAsync(new RequestCityProductionServiceStartProductions([id], 1, amount)));

        World.Grant(client.Guest.playerId, "supplies", -stock["supplies"]);
        RefusalIn(await client.SendAsync(new RequestCityProductionServiceStartProductions([id], 1, 20)));
        var paid = (await client.DoAsync(new RequestCityProductionServiceInstantStart(id, 1, 20))).Stock();
        Assert.True(paid["premium"] < stock["premium"]);
        Assert.Equal(stock["ore"] - 12, paid["ore"]);

        World.Grant(client.Guest.playerId, "ore", -paid["ore"]);
        RefusalIn(await client.SendAsync(new RequestCityProductionServiceInstantStart(id, 1, 20)));
    }

    [Fact]
    public async Task Of_two_finished_loads_the_portal_keeps_what_the_stores_have_no_room_for()
    {
        var client = await NewPlayerAsync();
        var id = (await client.FindAsync("portal")).id;
        World.Visit(client.Guest.playerId, turn =>
        {
            var city = turn.City;
            var portal = city.Get(id);
            var product = portal.Blueprint.Products[0];
            var ordered = new Order(id, product.Option, product.Amount, 0, turn.Now);
            city.Orders = [ordered, ordered];
            city.Stock.Add(product.Resource, GuestPeople.Store - product.Amount - 1 - city.Stock[product.Resource]);

            Assert.Equal(product.Amount + 1, Queues.Pickup(city, portal)[product.Resource]);
            city.Stock.Add(product.Resource, -GuestPeople.Store);
            Assert.Equal(product.Amount - 1, Queues.Pickup(city, portal)[product.Resource]);
        });
    }

    [Fact]
    public async Task A_terrace_needs_the_prosperity_of_a_market()
    {
        var client = await NewPlayerAsync();
        var items = (await client.DoAsync(new RequestInventoryServiceGetItems())).One<ResponseInventoryServiceUpdateItems>()
            .ResponseData;
        int Item(string name) => items.Single(item => item.subtype == $"A_Humans_{name}_1").id;

        RefusalIn(await client.SendAsync(new RequestInventoryServicePlaceBuilding(Item("Terrace"), 25, 41)));
        await client.DoAsync(new RequestInventoryServicePlaceBuilding(Item("GrandMarket"), 29, 41));
        Pass(3600);
        Assert.Equal(120, (await client.StockAsync())["prosperity"]);
        var stock = (await client.DoAsync(new RequestInventoryServicePlaceBuilding(Item("Terrace"), 25, 41))).Stock();
        Assert.Equal((50, 70), (stock["prosperity"], stock["required_prosperity"]));
    }

    [Fact]
    public async Task An_oasis_is_connected_as_soon_as_the_gate_grows_up_to_it_and_no_longer_when_the_gate_shrinks()
    {
        var client = await NewPlayerAsync();
        var gate = Find("AmuniPortal").Id;
        foreach (var resource in (string[])["money", "supplies", "papyrus", "seeds"])
            World.Grant(client.Guest.playerId, resource, 1_000_000);
        await client.DoAsync(new RequestCityMapServiceMoveBuilding(Find("AmuniOasis").Id, 29, 41));
        await client.DoAsync(new RequestCityMapServiceMoveBuilding(gate, 25, 41));
        Assert.False(Find("AmuniOasis").IsConnected);

        await client.DoAsync(new RequestCityMapServiceUpgradeBuilding(gate, 25, 41));
        Assert.True(Find("AmuniOasis").IsConnected);

        await client.DoAsync(new RequestCityMapServiceCancelUpgrade(gate, 25, 41));
        Assert.False(Find("AmuniOasis").IsConnected);

        Building Find(string key)
        {
            Building? found = null;
            World.Visit(
                client.Guest.playerId,
                turn => found = turn.City.Buildings.Find(each => each.Blueprint.Design.Key == key));
            return found!;
        }
    }

    [Fact]
    public async Task A_wishing_well_rests_when_its_power_ends()
    {
        var client = await NewPlayerAsync();
        foreach (var (days, activity) in new[] { (1, Activity.Producing), (5, Activity.Idle) })
        {
            Pass(days * 24 * 3600);
            World.Visit(client.Guest.playerId, turn =>
                Assert.Equal(
                    activity, turn.City.Buildings.First(each => each.Blueprint.Design.Key == ExpiringFeature.Well).Activity));
        }
    }
}
