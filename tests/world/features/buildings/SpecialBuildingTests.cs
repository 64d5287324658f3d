using Tessary.World.Features;

namespace Tessary.World.Tests.Features;

public sealed class SpecialBuildingTests() : WorldTest(StartingWorld.Advanced)
{
    private const int Hour = 3600;

    [Fact]
    public async Task Set_buildings_bring_more_side_by_side_and_start_over_when_they_are_moved()
    {
        var player = await NewPlayerAsync();
        var (x, y) = await MakeRoomAsync(player);
        var fountain = await PlaceAsync(player, "A_All_LaughingFountain_20", x, y);
        var pool = await PlaceAsync(player, "A_All_SilverPool_20", x + 2, y);
        Pass(10);
        var alone = await PlaceAsync(player, "A_All_BlueStudio_20", x, y + 2);
        Pass(10);
        var map = (await player.StartupAsync()).city_map.entities;
        Assert.Equal((1, 1, 0), (Company(fountain), Company(pool), Company(alone)));

        Pass(4 * Hour);
        Assert.Empty((await CollectAsync(player, fountain)).resources);
        Pass(4 * Hour);
        var boosted = Boosted(await CollectAsync(player, pool), 29_400);
        var usual = boosted / 7 * 9 + 37_800;
        Assert.InRange((await CollectAsync(player, fountain)).resources["money"], usual, usual + 1);

        Pass(4 * Hour);
        await player.DoAsync(new RequestCityMapServiceMoveBuilding(pool, x + 2, y + 2));
        map = (await player.StartupAsync()).city_map.entities;
        Assert.Equal((0, 0), (Company(fountain), Company(pool)));
        Assert.Equal(8 * Hour, map.Single(each => each.id == pool).state.next_state_transition_in);

        int Company(int id) => map.Single(each => each.id == id).connectionCount;
    }

    [Fact]
    public async Task What_comes_with_a_yield_comes_in_parts_if_the_stores_are_nearly_full()
    {
        var player = await NewPlayerAsync();
        var (x, y) = await MakeRoomAsync(player);
        World.Visit(player.Guest.playerId, turn =>
        {
            var city = turn.City;
            var basin = city.Add(Blueprints.Get(city.People, "FrogBasin"), x, y);
            var mana = city.Stock["mana"];
            var half = Boosts.Apply(city, basin, "supplies", 90) / 2;
            int CollectInto(int room)
            {
                city.Put(city.Get(basin.Id) with { Activity = Activity.Producing, Option = 1, Due = city.Now, Company = 2 });
                city.Stock.Add("supplies", Treasury.CapsOf(city)["supplies"] - room - city.Stock["supplies"]);
                Assert.NotEmpty(Production.Pickup(city, city.Get(basin.Id)));
                return city.Stock["mana"] - mana;
            }

            Assert.Equal((0, 0, 12), (CollectInto(room: 1), CollectInto(room: 1), CollectInto(half)));
            Assert.Equal(12 + 25, CollectInto(room: 1000));
        });
    }

    [Fact]
    public async Task An_evolving_building_grows_by_its_item_and_keeps_its_stage_in_the_inventory()
    {
        var player = await NewPlayerAsync();
        var (x, y) = await MakeRoomAsync(player);
        var pet = await PlaceAsync(player, "A_All_Tortoise_20", x, y);
        Pass(10);
        var before = await player.StartupAsync();
        var target = new BuildingTargetVO { entityId = pet };
        Assert.Equal("No use", RefusalIn(await player.SendAsync(
            new RequestInventoryServiceUseItemOn((await ItemAsync(player, "INS_EVO_FAMILYHOUSE")).id, target))).title);

        await player.DoAsync(new RequestInventoryServiceUseItemOn((await ItemAsync(player, "INS_EVO_TORTOISE")).id, target));

        var after = await player.StartupAsync();
        Assert.Equal(2, after.city_map.entities.Single(each => each.id == pet).stage);
        Assert.Equal(before.city_culture.currentCulture + 1200, after.city_culture.currentCulture);

        World.Visit(player.Guest.playerId, turn => turn.City.Add(Blueprints.Get(turn.City.People, Pets.Patch), 0, 0));
        var seeds = (await player.StockAsync())["seeds"];
        var fed = await player.DoAsync(new RequestSpellServiceCastSpellOnBuilding("spell_pet_food_1", pet));
        Assert.Equal(seeds + Pets.Leftovers, fed.Stock()["seeds"]);
        var money = fed.One<ResponseCityProductionServiceUpdateBoost>().ResponseData.Single(boost => boost.resource == "money");
        Assert.Equal(0.06, money.sources.Single(source => source.category == "pet").value);

        await player.DoAsync(new RequestSpellServiceCastSpellOnBuilding("spell_teleport_1", pet));
        var stored = (await ItemAsync(player, "A_All_Tortoise_20")).properties;
        Assert.Equal(2, Assert.IsType<InventoryItemEvoBuildingPropertyVO>(Assert.Single(stored)).stage);
    }

    [Fact]
    public async Task A_prize_grows_with_the_chapters_and_no_faster()
    {
        var player = await NewPlayerAsync();
        var (x, y) = await MakeRoomAsync(player);
        var fountain = await PlaceAsync(player, "A_All_LaughingFountain_20", x, y);
        Pass(10);

        Assert.Equal(
            "Not researched", RefusalIn(await player.SendAsync(new RequestCityMapServiceUpgradeBuilding(fountain, x, y))).title);
        World.Visit(player.Guest.playerId, turn =>
        {
            turn.City.Put(
                turn.City.Get(fountain) with { BlueprintId = Blueprints.Get(turn.City.People, "LaughingFountain", 19).Id });
            Construction.Upgrade(turn.City, fountain);
            Assert.Equal(20, turn.City.Get(fountain).Blueprint.Level);
        });
    }

    [Theory]
    [InlineData(2, true)]
    [InlineData(3, false)]
    public async Task Constructs_settle_beside_a_workshop_if_need_be(int distance, bool isConnected)
    {
        var player = await NewPlayerAsync();
        var (x, y) = await MakeRoomAsync(player);
        World.Visit(player.Guest.playerId, turn =>
        {
            turn.City.Buildings.RemoveAll(each => each.Blueprint.Role == Role.Workshop);
            turn.City.Add(Blueprints.Get(turn.City.People, "Workshop"), x, y);
            var works = turn.City.Add(Blueprints.Get(turn.City.People, "Gr9_Production1"), x + distance, y);
            Connections.Renew(turn.City);
            Assert.Equal(isConnected, turn.City.Get(works.Id).IsConnected);
        });
    }

    private static int Boosted(CityResourceVO yield, int bonus) => yield.resources["money"] - bonus;

    private static async Task<CityResourceVO> CollectAsync(WireClient player, int id) =>
        (await player.AskAsync(new RequestCityProductionServicePickupProductionDetails([id]))).ResponseData.Single().cityResource;

    private static async Task<InventoryItemVO> ItemAsync(WireClient player, string id) =>
        (await player.DoAsync(new RequestInventoryServiceGetItems())).One<ResponseInventoryServiceUpdateItems>()
            .ResponseData.Single(item => item.subtype == id);

    private static async Task<int> PlaceAsync(WireClient player, string building, int x, int y)
    {
        await player.DoAsync(new RequestInventoryServicePlaceBuilding((await ItemAsync(player, building)).id, x, y));
        return (await player.StartupAsync()).city_map.entities.Single(each => (each.x, each.y) == (x, y)).id;
    }

    // Where the college stood there are four by four fields.
    private static async Task<(int X, int Y)> MakeRoomAsync(WireClient player)
    {
        var college = (await player.StartupAsync()).city_map.entities.Single(each => each.cityentity_id == "A_Humans_College_1");
        await player.DoAsync(new RequestCityMapServiceRemoveBuilding(college.id));
        return (college.x, college.y);
    }
}
