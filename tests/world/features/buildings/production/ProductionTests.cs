using Tessary.World.Features;

namespace Tessary.World.Tests.Features;

public sealed class ProductionTests() : WorldTest(StartingWorld.AfterTutorial)
{
    [Fact]
    public async Task A_workshop_yields_once_and_only_when_its_time_is_up()
    {
        var client = await NewPlayerAsync();
        var (id, before) = ((await client.FindAsync("production")).id, (await client.StockAsync())["supplies"]);
        Task<List<ServerResponse>> Pickup() => client.DoAsync(new RequestCityProductionServicePickupProduction([id, id, 9999]));

        Pass(290);
        var early = await Pickup();
        Assert.Equal(before, early.Stock()["supplies"]);
        Assert.Equal(10, Assert.IsType<ProducingVO>(early.Entity(id).state).next_state_transition_in);
        RefusalIn(await client.SendAsync(new RequestCityProductionServiceStartProductions([id], 2, 1)));
        Pass(10);
        var ripe = await Pickup();

        Assert.Equal(before + 4, ripe.Stock()["supplies"]);
        Assert.IsType<IdleVO>(ripe.Entity(id).state);
        foreach (var (option, amount) in new[] { (0, 1), (7, 1), (1, 0), (1, -1), (1, 2) })
            RefusalIn(await client.SendAsync(new RequestCityProductionServiceStartProductions([id], option, amount)));
    }

    [Fact]
    public void Upgrades_open_every_place_in_a_queue() =>
        Assert.All(
            Blueprints.All.Where(blueprint => blueprint.Design.HasQueue && blueprint.Next is null),
            blueprint => Assert.Equal(Blueprints.MaxQueueSlots, blueprint.QueueSlots));

    [Theory]
    [InlineData(200, 0)]
    [InlineData(1800, 170)]
    [InlineData(7200, 680)]
    [InlineData(100_000, 680)]
    public async Task A_residence_pays_its_share_and_starts_anew(int seconds, int coins)
    {
        var client = await NewPlayerAsync();
        var id = (await client.FindAsync("residential")).id;
        Pass(seconds);

        var reply = await client.DoAsync(new RequestCityProductionServicePickupProductionDetails([id]));

        var details = Assert.Single(reply.One<ResponseCityProductionServicePickupProductionDetails>().ResponseData);
        Assert.Equal(coins, details.cityResource.resources.GetValueOrDefault("money"));
        Assert.Equal(coins == 0 ? 7200 - seconds : 7200, reply.Entity(id).state.next_state_transition_in);
    }

    [Theory]
    [InlineData(60)]
    [InlineData(301)]
    [InlineData(3540)]
    [InlineData(21_540)]
    public async Task Collecting_often_brings_as_much_as_collecting_once(int seconds)
    {
        const int Week = 7 * 24 * 3600;
        var client = await NewPlayerAsync();
        List<string> wrong = [];
        World.Visit(client.Guest.playerId, turn =>
        {
            var city = turn.City;
            var products = from blueprint in Blueprints.All
                           where blueprint is { IsAutomatic: true, Level: 1 or 4 or 5 }
                           from product in blueprint.Products
                           where product.Resource != Resources.Random
                           select (blueprint, product);
            foreach (var (blueprint, product) in products)
            {
                var (start, idle, pickups, got) = (city.Now, 0L, 0, 0);
                var id = city.Put(city.Add(blueprint, 0, 0) with
                {
                    Activity = Activity.Producing,
                    Option = product.Option,
                    Due = start + product.Seconds,
                }).Id;
                var whole = Boosts.Apply(city, city.Get(id), product.Resource, product.Amount);
                while (city.Now < start + Week)
                {
                    city.Now += seconds;
                    city.Stock.Add(product.Resource, -city.Stock[product.Resource]);
                    var building = city.Get(id);
                    if (Production.Pickup(city, building).GetValueOrDefault(product.Resource) is not (> 0 and var yield))
                        continue;
                    idle += Math.Max(0, city.Now - building.Due);
                    got += yield;
                    pickups++;
                }

                idle += Math.Max(0, city.Now - city.Get(id).Due);
                got += Production.MadeIn(city, city.Get(id))!.Value.Amount;
                var exact = (double)whole * (city.Now - start - idle) / product.Seconds;
                if (got > exact || got < 0.99 * exact - 1)
                    wrong.Add($"{blueprint} {product.Name}: {got} instead of {exact}");

                // Wonders add something to each of these pickups.
                if (blueprint.EarlyPickupOf(product) is > Blueprints.EarlyPickupSeconds and var pause && pickups > Week / pause)
                    wrong.Add($"{blueprint} {product.Name}: {pickups} pickups");
                city.Buildings.RemoveAll(each => each.Id == id);
            }
        });

        Assert.True(wrong.Count == 0, string.Join("\n", wrong));
    }

    [Theory]
    [InlineData("residential", "money", 40_000, 680)]
    [InlineData("production", "supplies", 5000, 4)]
    public async Task What_the_stores_have_no_room_for_stays_in_the_building(string type, string store, int cap, int yield)
    {
        var client = await NewPlayerAsync();
        var id = (await client.FindAsync(type)).id;
        async Task<int> Pickup() =>
            (await client.DoAsync(new RequestCityProductionServicePickupProduction([id]))).Stock()[store];
        World.Grant(client.Guest.playerId, store, cap - 1 - (await client.StockAsync())[store]);
        Pass(7200);

        Assert.Equal((cap, cap), (await Pickup(), await Pickup()));
        World.Grant(client.Guest.playerId, store, -yield);
        Assert.Equal(cap - 1, await Pickup());
    }

    [Fact]
    public async Task A_yield_with_no_room_can_be_discarded()
    {
        var client = await NewPlayerAsync();
        var id = (await client.FindAsync("residential")).id;
        World.Grant(client.Guest.playerId, "money", 40_000);
        Pass(7200);

        var full = await client.DoAsync(new RequestCityProductionServicePickupProduction([id]));
        var discarded = await client.DoAsync(new RequestCityProductionServiceDiscardProduction(id));

        Assert.IsType<ProductionFinishedVO>(full.Entity(id).state);
        Assert.Equal((full.Stock()["money"], 7200), (discarded.Stock()["money"], discarded.Entity(id).state.next_state_transition_in));
    }

    [Theory]
    [InlineData(null, 5)]
    [InlineData(9, 5)]
    [InlineData(6, 6)]
    [InlineData(4, 4)]
    [InlineData(3, null)]
    [InlineData(0, null)]
    public async Task Hurrying_takes_what_the_player_has_agreed_to_or_names_the_price(int? agreed, int? taken)
    {
        var client = await NewPlayerAsync();
        var (id, diamonds) = ((await client.FindAsync("production")).id, (await client.StockAsync())["premium"]);

        var reply = await client.SendAsync(new RequestCityProductionServiceInstantFinish(id) { AgreedPremium = agreed });

        if (taken is null)
            Assert.Equal(5, Assert.IsType<PriceRisenVO>(RefusalIn(reply)).price);
        Assert.Equal(diamonds - (taken ?? 0), (await client.StockAsync())["premium"]);
    }

    [Fact]
    public async Task Knowledge_comes_hourly_up_to_its_cap_and_does_not_pile_up_behind_it()
    {
        var client = await NewPlayerAsync();
        async Task<(int, int)> Knowledge() =>
            (await client.AskAsync(new RequestCityResourcesServiceGetResources())).ResponseData.strategy_points is var points
                ? (points.currentSP, points.nextSpIn)
                : default;

        Pass(2 * 3600 + 600);
        Assert.Equal((8, 3000), await Knowledge());
        Pass(100 * 3600);
        Assert.Equal((10, 3600), await Knowledge());
        Pass(1000);
        await client.DoAsync(new RequestResearchServiceInvest("humans_barracks_s", 1));
        Pass(100);
        Assert.Equal((9, 3500), await Knowledge());

        // A gift that fills the city up takes nothing away from the point that has been begun.
        World.Grant(client.Guest.playerId, "knowledge_points", 1);
        Pass(500);
        await client.DoAsync(new RequestResearchServiceInvest("humans_barracks_s", 2));
        Assert.Equal((8, 3500), await Knowledge());
    }

    [Fact]
    public async Task Research_opens_a_manufactory_whose_orders_cost_ingredients_and_gain_from_relics()
    {
        var client = await NewPlayerAsync();
        World.Grant(client.Guest.playerId, "relic_marble", 39);
        RefusalIn(await client.SendAsync(new RequestResearchServiceInvest("humans_goods_1", 1)));
        RefusalIn(await client.SendAsync(new RequestResearchServiceInvest("humans_good_bonus_1", -1)));
        await client.DoAsync(new RequestResearchServiceInvest("humans_good_bonus_1", 4));
        RefusalIn(await client.SendAsync(new RequestResearchServicePayTechnology("humans_good_bonus_1")));
        var bought = await client.DoAsync(new RequestResearchServiceBuyInstantResearchAndUnlock("humans_good_bonus_1"));
        Assert.Equal(130, bought.Stock()["premium"]);
        var id = (await client.AskAsync(new RequestCityMapServicePlaceBuilding("G_Humans_Marble_1", 18, 10))).ResponseData[0].id;
        Pass(60);
        var before = await client.StockAsync();
        Task<List<ServerResponse>> Start() => client.DoAsync(new RequestCityProductionServiceStartProductions([id], 1, 1));

        Assert.Equal(before["money"] - 80, (await Start()).Stock()["money"]);
        Assert.Equal(before, (await client.DoAsync(new RequestCityProductionServiceCancelProduction(id, 0))).Stock());
        await Start();
        await client.DoAsync(new RequestCityProductionServiceInstantFinish(id));
        var after = (await client.DoAsync(new RequestCityProductionServicePickupProduction([id]))).Stock();

        Assert.Equal((4, 130 - 7), (after["marble"], after["premium"]));
    }

    [Fact]
    public async Task Each_knowledge_point_bought_with_coins_costs_more_than_the_last()
    {
        var client = await NewPlayerAsync();
        var before = await client.StockAsync();
        ServerRequest Buy() => new RequestCityResourcesServiceBuyResourcePackage("1", "KNOWLEDGE_POINTS_PLAYER");

        await client.DoAsync(Buy(), Buy());

        var after = await client.StockAsync();
        Assert.Equal((before["money"] - 4500, before["knowledge_points"] + 2), (after["money"], after["knowledge_points"]));
        World.Grant(client.Guest.playerId, "money", -after["money"]);
        var refused = await client.SendAsync(Buy());
        RefusalIn(refused);
        Assert.Equal(3000, refused.One<ResponseCityResourcesServiceBuyResourcePackage>().ResponseData[0].cost.resources["money"]);
    }
}
