/*
 * Checks the client's production rules on a small city built in memory, without a simulated world.
 * Tests define configurations with Define, place buildings with Build or Standing, and replace
 * collaborators through Play; Intercept collects outgoing requests, and Receive plays the server's
 * answers. Built entities get the ids 1, 2, 3 and so on in building order, and the expectations
 * rely on that. The first half covers sweeps, joint starts and queues over time. The second half
 * covers how yields are cut to the storage and which products are listed, with products written as
 * short texts such as "money 2".
 */
using Tessary.Api.Records;
using Tessary.Api.Services;
using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Buildings.Entities;
using Tessary.Client.Game.Buildings.Production;
using Tessary.Client.Game.Buildings.Sets;
using Tessary.Client.Game.City;
using Tessary.Client.Game.Hud.Sounds;
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Tests.Game;

public sealed class ProductionTests : CityTest
{
    private IProductionDataProvider Production => Client.Get<IProductionDataProvider>();

    [Fact]
    public void A_sweep_asks_for_details_only_where_the_server_decides_the_yield()
    {
        List<string> heard = [];
        // Redirects the sound command to a Listener, which records the kinds in the order in which
        // they are played.
        Client.Container.BindCommand<PlayCollectionSoundCommand>().To((Listener listener) => listener.Hear);
        Client.Get<CityPickedUpResponseSignal>().Listen((id, yield) => heard.Add($"{id}: {Text(yield)}"));
        var (config, sent) = (Define("Shop"), Intercept());
        var shops = new[] { "supplies 5", "random 1", "money 2", "orcs 3" }
            .Select(revenue => Build(config, state: new ProductionFinishedVO { current_product = Product(revenue) })).ToList();

        // The first shop is picked up twice, yet its id may appear only once in the request.
        foreach (var shop in shops.Append(shops[0]))
            Client.Get<CityProductionPickupCommand>().Execute(shop);
        Client.Get<CityProductionFinishPickupCommand>().Execute();
        // The second call finds nothing gathered and must not send anything, which the count of
        // two requests below confirms.
        Client.Get<CityProductionFinishPickupCommand>().Execute();

        Assert.Equal(2, sent.Count);
        // The random yield and the orcs go to the details request, while supplies and money go to
        // the plain one.
        Assert.Equal([2, 4], ((RequestCityProductionServicePickupProductionDetails)sent[0].Requests[0]).entityIds);
        Assert.Equal([1, 3], ((RequestCityProductionServicePickupProduction)sent[1].Requests[0]).entityIds);
        // Shops with a known yield turn idle at once; the other two wait for the server's answer.
        Assert.Equal([true, false, true, false], shops.Select(shop => shop.State == CityEntityState.IDLE));

        Receive(new ResponseCityProductionServicePickupProductionDetails
        {
            ResponseData =
            [
                new() { entityId = 2, cityResource = Record("steel 7") },
                new() { entityId = 4, cityResource = Record("orcs 3") },
            ],
        });
        Assert.Equal(["2: steel 7", "4: orcs 3"], heard);
        // Orcs come before steel although the answer lists steel first, and they sound only once.
        // Steel can't be heard earlier, as the shop showed only a random yield until then.
        Assert.Equal("supplies money orcs steel", string.Join(' ', Inner<Listener>().Sounds));
    }

    /// <summary>
    /// The clicked mill leads the list and is sent even with an empty purse; the others follow in
    /// building order while the coins last. At 10 a start, 25 coins pay for two, giving 3 and 1.
    /// With 99 there is money to spare, but mill 2 is unconnected, so the list ends at 3, 1 and 4.
    /// </summary>
    [Theory]
    [InlineData(0, "3")]
    [InlineData(25, "3 1")]
    [InlineData(99, "3 1 4")]
    public void Manufactories_start_together_as_far_as_the_coins_reach(int coins, string started)
    {
        var config = Define("Mill", "goods", with: vo => vo.production = Manual(Product("planks 1", costs: "money 10")));
        ICityEntity[] mills = [Build(config), Build(config, state: new UnconnectedVO()), Build(config), Build(config)];
        var sent = Intercept();
        Hold($"money {coins}");

        Client.Get<CityProductionStartUnifiedProductionCommand>().Execute(mills[2], 1);

        var ids = ((RequestCityProductionServiceStartProductions)Assert.Single(sent).Requests[0]).buildingIds;
        Assert.Equal(started, string.Join(' ', ids));
        // A started mill stays locked until the request is reported as successful, and the mills
        // left out must be neither producing nor locked.
        Assert.All(mills, mill => Assert.Equal(ids.Contains(mill.Id), mill.IsProducing() && mill.IsInteractionDisabled));
        sent[0].Report.OnSuccess();
        Assert.DoesNotContain(mills, mill => mill.IsInteractionDisabled);
    }

    [Fact]
    public void A_queue_catches_up_with_the_time_that_a_sleeping_computer_missed()
    {
        var barracks = Build(Define("Barracks", "military", with: vo => vo.production = Manual(Product("hb_lm 1"))));
        Receive(new ResponseCityProductionServiceGetProductionQueue
        {
            ResponseData = new()
            {
                id = "army",
                slots = [.. new[] { 100, 50, 50, 50 }.Select((seconds, index) => new ProductionQueueSlotVO
                {
                    order = index, remainingTime = seconds, amount = 5, productId = 1, producingEntityId = barracks.Id,
                })],
            },
        });

        // The slots run one after another, so their ends lie at 100, 150, 200 and 250 seconds.
        // After 170 two orders of 5 are done, which makes 10 units, and the third has been running
        // for 20.
        Wait(170);
        Client.Host.RunFrames();

        var queue = Client.Get<IProductionQueueDataProvider>().GetProductionQueue("army")!;
        Assert.Equal("hb_lm 10", Text(barracks.CollectibleResources()));
        Assert.Equal((2, 20), (queue.Slots.Count, queue.TimePassedSinceLastUpdate));
        // This brings the third slot to 51 of its 50 seconds, so only the last one remains.
        Wait(31);
        Assert.Single(queue.Slots);
    }

    [Fact]
    public void A_queue_s_slot_ends_once_at_the_time_last_reported()
    {
        List<string> calls = [];
        var slot = Actor.Of<IProductionQueueSlot>().Answer("Amount", 6).Answer("ProducingEntityId", 1);
        var queue = Actor.Of<IProductionQueue>()
            .Answer("Slots", new List<IProductionQueueSlot> { slot.As<IProductionQueueSlot>() });
        Play<IProductionQueueManipulator>(calls);
        Play<IProductionQueueDataProvider>().Answer("GetProductionQueue", queue.As<IProductionQueue>())
            .Answer("GetQueueSlotProduct", new EntityProduct(Product("hb_lm 1"), 0));
        var barracks = Build(Define("Barracks", "military"));
        // The same queue is announced twice, first with 10 and then with 30 seconds left. The
        // later report has to replace the running timer: a surviving first one would fill the
        // barracks before second 29 and remove the slot a second time.
        foreach (var seconds in (int[])[10, 30])
        {
            slot.Answer("InitialRemainingTime", seconds);
            Client.Get<ProductionQueueUpdatedSignal.Trigger>().Fire("army");
        }

        Wait(29);
        Assert.False(barracks.CanCollect());
        Wait(2);
        Assert.Equal("hb_lm 6", Text(barracks.CollectibleResources()));
        Assert.StartsWith("RemoveSlot(army", Assert.Single(calls));
    }

    [Fact]
    public void Productions_that_cannot_start_are_reported_and_not_sent()
    {
        var (house, sent) = (Define("House", "residential"), Intercept());
        // This entity was never added to the city, so looking it up fails. The house in the next
        // call does exist, but its type can't be started jointly.
        Client.Get<CityProductionStartProductionCommand>().Execute(new FakeCityEntity(house, new(0, 0)), 1);
        Client.Get<CityProductionStartUnifiedProductionCommand>().Execute(Build(house), 1);

        Assert.Empty(sent);
        Assert.Equal(["EntityWasNullForStartProduction", "BuildingNotEnabledForUnifiedProduction"], Client.Tracker.ErrorNames);
    }

    /// <summary>
    /// With 30 of 120 seconds left, the boosted share is 9 coins. The purse holds 100, so a cap of
    /// 105 leaves room for 5 and a cap of 100 for none. Steel is promised in each case, but it
    /// doesn't make the house collectable when no coin fits.
    /// </summary>
    [Theory]
    [InlineData("money 1000", "money 9, steel 4", true)]
    [InlineData("money 105", "money 5, steel 4", true)]
    [InlineData("money 100", "money 0, steel 4", false)]
    public void An_early_collection_brings_the_boosted_share_that_fits_and_the_extra_products(
        string caps, string yield, bool isPossible)
    {
        Play<IBoostDataProvider>().Answer("GetProductionBoostAmountForEntity", arguments =>
        {
            // The callee takes two results from this answer: the flag in its last argument and the
            // boost of 2 as return value.
            arguments[^1] = true;
            return 2;
        });
        var coins = Product("money 10", 120);
        var config = Define("House", "residential", with: vo => vo.production = Automatic(30, coins, Product("steel 4")));
        var house = Build(config, state: Producing(coins, 30));
        Hold("money 100", caps);

        Assert.Equal(yield, Text(Client.Get<ICityProductionPickupDataProvider>().GetCollectableResourceCollection(house)));
        Assert.Equal(isPossible, Client.Get<ICityEntityProductionDataProvider>().IsPossibleToCollect(house));
        Assert.Equal(3, Production.GetEarlyCollectAmount(house));
    }

    /// <summary>
    /// A cap of 110 over 100 held coins has room for all 10, so the set's mana comes along. With
    /// 109 one coin stays behind, and the mana is held back with it.
    /// </summary>
    [Theory]
    [InlineData("money 110", "money 10, mana 25")]
    [InlineData("money 109", "money 9")]
    public void What_a_set_adds_is_promised_only_with_the_last_of_the_yield(string caps, string yield)
    {
        Play<ISetBuildingsDataProvider>().Answer("GetBuildingSet", new BuildingSet(new BuildingSetVO
        {
            buildings =
            [
                new() { baseName = "Basin", bonuses = [new() { adjacencyCount = 1, type = "mana", value = 25 }] },
            ],
        }));
        var coins = Product("money 10", 120);
        var basin = Standing(
            Define("Basin", "culture", with: vo => vo.production = Automatic(30, coins)), 1, 0, 0, Producing(coins, 0));
        // The bonus asks for an adjacencyCount of 1, so the record needs its one connection before
        // UpdateCityEntity passes it to the model.
        basin.connectionCount = 1;
        Hold("money 100", caps);

        Assert.Equal(yield, Text(Client.Get<ICityProductionPickupDataProvider>()
            .GetCollectableResourceCollection(Model.UpdateCityEntity(basin, updateEventRequired: false)!)));
    }

    /// <summary>
    /// Each product is written as yield and seconds. An automatic building adds up equal kinds only
    /// if they take equally long: money 2 and 3 at 60 seconds become 5, but with 60 and 90 seconds
    /// only the 2 is shown. A yield of zero is left out, so a lone "supplies 0" gives an empty
    /// list.
    /// </summary>
    [Theory]
    [InlineData("production", false, "supplies 1:900; supplies 2:3600", "supplies 2")]
    [InlineData("production", false, "supplies 0:900", "")]
    [InlineData("expiring", false, "supplies 2:3600; supplies 1:900", "supplies 1")]
    [InlineData("culture", true, "money 2:60; steel 1:60; money 3:60; marble 0:60", "steel 1, money 5")]
    [InlineData("culture", true, "money 2:60; money 3:90", "money 2")]
    public void A_window_shows_one_product_of_each_kind(string type, bool isAutomatic, string products, string shown)
    {
        var config =
            Define("Any", type, with: vo => vo.production = isAutomatic ? Automatic(1, Read(products)) : Manual(Read(products)));

        Assert.Equal(shown, Yields(Production.GetCityEntityProducts(config)));
    }

    [Fact]
    public void Reference_products_are_nearest_to_three_minutes_and_line_up_by_kind()
    {
        var production = Manual(Read("money 1:60; steel 2:200; money 3:300; steel 4:150; marble 5:9"));
        var all = Define("Any", with: vo => vo.production = production).Production.Products;

        // Three minutes are 180 seconds. Steel at 200 is 20 away and beats steel at 150, which is
        // 30 away. Money at 60 and at 300 are both 120 away, and the tie goes to 300. Marble has
        // only one candidate, so even 9 seconds will do.
        Assert.Equal("money 3, steel 2, marble 5", Yields(Production.GetReferenceProducts(all)));
        // The second list gives the order of kinds, steel and then marble. Steel finds its
        // partner, marble gets null to keep its place, and money, which the second list lacks, is
        // appended.
        Assert.Equal([all[1], null, all[0]], Production.SyncSortingByType([all[0], all[1]], [all[3], all[4]]));
    }

    [Fact]
    public void Products_of_higher_levels_are_teased_before_the_option_they_replace()
    {
        var teaser = Product("steel 9");
        // Marks the level 5 product for display from level 1 on.
        teaser.teasedAtLevel = 1;
        var first = Define("Shop", with: vo => vo.production = Manual(Product("money 2", option: 2), Product("money 1")));
        var fifth = Define("Shop", level: 5, with: vo => vo.production = Manual(teaser));
        Define("Other");

        var products = Production.GetProducts(first);
        // The list is ordered by option and not by definition, as option 2 was defined first. The
        // teaser has the same default option as money 1 and is put before it.
        Assert.Equal("steel 9, money 1, money 2", Yields(products));
        Assert.Equal([5, 0, 0], products.Select(product => Production.GetUnlockLevelForProduct(first, product)));
        // No higher level of the shop is defined, so nothing is left to tease at level 5.
        Assert.Null(Configs.GetTeaserProducts(fifth));
    }

    /// <summary>
    /// Turns "money 1:60; steel 2:200" into two products, with the text before the colon as yield
    /// and the number after it as seconds. The separator is a semicolon with a space, so both are
    /// needed.
    /// </summary>
    private static CityEntityProductVO[] Read(string products) =>
        [.. products.Split("; ").Select(product => product.Split(':')).Select(parts => Product(parts[0], int.Parse(parts[1])))];

    private static string Yields(List<IEntityProduct> products) => Text(products.Select(product => product.RevenueResource!));

    private sealed class Listener
    {
        public List<ResourceType> Sounds { get; } = [];

        public void Hear(ResourceType kind) => Sounds.Add(kind);
    }
}
