/*
 * Checks how server records become building configs, and what the client reads from them: costs,
 * production, levels, sale prices and the build menu. Define turns a record into a config, with a
 * callback that may alter the record first; Build sets an entity into the made-up city, and Hold
 * sets the player's stock. Text writes amounts as a line, so that an expected value reads like the
 * record it came from. Later definitions add to earlier ones within a test, which is why their
 * order matters where records repeat.
 */
using Tessary.Api.Records;
using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Buildings.Requirements;
using Tessary.Client.Game.City.BuildMenu;
using Tessary.Client.Game.City.Expansions;
using Tessary.Client.Game.Social.Players;

namespace Tessary.Client.Tests.Game;

public sealed class ConfigurationTests : CityTest
{
    /// <summary>
    /// Population and culture have their own properties and stay out of the costs, and supplies
    /// vanish because their amount is 0. Prosperity is named as a required resource, so it counts
    /// as a provision and not as a cost. Prestige shows up twice, as a cost and on its own.
    /// </summary>
    [Fact]
    public void Costs_leave_out_what_a_building_only_occupies()
    {
        var needs = Define("Hut", with: vo => vo.requirements = new()
        {
            resources = Record("money 100, supplies 0, population 20, culture 5, prestige 3, prosperity 7"),
            requiredResources = [new() { resourceId = "prosperity" }],
        }).Requirements;

        Assert.Equal("money 100, prestige 3", Text(needs.Costs.OrderBy(cost => cost.Type.GetName())));
        Assert.Equal("population 20, culture 5, prestige 3", Text([needs.Population, needs.Culture, needs.Prestige]));
        Assert.Equal("prosperity 7", Text(needs.ProvisionResources));

        var check = Client.Get<ICityEntityRequirementsDataProvider>();
        // One short of the 20 population needed, and just enough of the rest, so a single check
        // fails.
        Hold("money 100, prestige 3, population 19, prosperity 7");
        Assert.True(
            check.HasEnoughResources(needs) && check.HasEnoughOfProvisionResources(needs) && check.HasEnoughPrestige(needs));
        Assert.False(check.HasEnoughPopulation(needs));
        // A city in debt can still build what needs no population.
        Hold("population -5");
        Assert.True(check.HasEnoughPopulation(Define("Statue").Requirements));
    }

    /// <summary>
    /// A time of 0 takes that of the first product: 600 0 900 becomes 600 600 900. If the first is
    /// 0 itself there is nothing to borrow, and it stays 0. The reference is the product of 3600 or
    /// 86400 seconds, here option 2 or 3, and without either the first one.
    /// </summary>
    [Theory]
    [InlineData("1800 3600 7200", "1800 3600 7200", 2)]
    [InlineData("600 0 900", "600 600 900", 1)]
    [InlineData("0 300 86400", "0 300 86400", 3)]
    public void Products_borrow_the_first_time_and_an_hour_or_a_day_is_the_reference(string given, string times, int reference)
    {
        var records = given.Split(' ').Select((time, i) => Product("supplies 5", int.Parse(time), i + 1)).ToArray();
        var production = Define("Shop", with: vo => vo.production = Manual(records)).Production;

        Assert.Equal(times, string.Join(' ', production.Products.Select(product => product.ProductionTime)));
        Assert.Equal(reference, production.ReferenceProduct!.OptionId);
        // The borrowed time lives in the config; the server's records keep their 0.
        Assert.Equal(given, string.Join(' ', records.Select(record => record.production_time)));
    }

    [Fact]
    public void A_manipulated_clone_leaves_its_source_alone()
    {
        var hall = Define("Hall", "main_building", with: vo => vo.production = Manual(Product("money 5")));
        // An amount of 0 is no revenue, so the clone's revenue resource turns out null below.
        var product = hall.Production.Products[0].GetManipulatedClone(2, 30, Amounts("money 0"));
        var clone = hall.GetManipulatedClone(
            hall.Requirements.GetManipulatedClone(Amounts("steel 1")), hall.Production.GetManipulatedClone([product]),
            hall.Provisions, 4);

        // The clone keeps the special type that a main building gets, so code that asks for a town
        // hall still recognises it.
        Assert.IsType<TownHallConfig>(clone);
        Assert.Equal(
            (4, "steel 1", product), (clone.EvolveStage, Text(clone.Requirements.Costs), clone.Production.ReferenceProduct));
        Assert.Null(product.RevenueResource);
        // The source still has stage 1, no costs and its money product, so the clones share
        // nothing that was changed.
        Assert.Equal((1, "", 1), (hall.EvolveStage, Text(hall.Requirements.Costs), hall.Production.GetIdByResourceType(Money)));
    }

    /// <summary>
    /// The second record for level 2 is ignored, so the width stays 2 and does not become 9. Level
    /// 3 belongs to a feature that is off and yields no config, which makes level 2 the highest.
    /// The lookup by base name disregards case.
    /// </summary>
    [Fact]
    public void Levels_are_found_from_each_other_and_switched_off_or_repeated_records_are_left_out()
    {
        Define("Shop", with: vo => vo.category = "basics");
        Define("Shop", level: 2);
        Define("Shop", level: 2, with: vo => vo.width = 9);
        Assert.Null(Define("Shop", level: 3, with: vo => vo.feature = "aw_mystical_object"));

        var first = Configs.GetCityEntityConfigForEntityBaseName("SHOP")!;
        var second = Configs.GetCityEntityForNextLevel(first)!;
        Assert.Equal(("Shop_2", 2), (second.Id, second.Width));
        Assert.Same(first, Configs.GetCityEntityForPreviousLevel(second));
        Assert.Null(Configs.GetCityEntityForPreviousLevel(first));
        Assert.True(Configs.IsMaxLevel(second) && Configs.IsEntityInCategory(CityEntityCategory.Basics, second));
    }

    /// <summary>
    /// Elves get the Lodge although Barracks and Camp are military too. No elf has a portal, so the
    /// dwarfs' Mine is taken instead. At level 3 nobody has a military building, and the answer is
    /// null.
    /// </summary>
    [Theory]
    [InlineData("humans", "military", 1, "Barracks_1")]
    [InlineData("elves", "military", 1, "Lodge_1")]
    [InlineData("elves", "military", 2, "Lodge_2")]
    [InlineData("elves", "portal", 1, "Mine_1")]
    [InlineData("elves", "military", 3, null)]
    public void A_building_of_a_type_is_the_own_peoples_if_they_have_one(string people, string type, int level, string? expected)
    {
        Client.Get<IOwnPlayerModelSetters>().SetUserData(User(people));
        Define("Barracks", "military", with: vo => vo.race = "humans");
        Define("Camp", "military", with: vo => vo.race = "orcs");
        Define("Lodge", "military", with: vo => vo.race = "elves");
        Define("Lodge", "military", 2, vo => vo.race = "elves");
        Define("Mine", "portal", with: vo => vo.race = "dwarfs");

        Assert.Equal(expected, Configs.GetEntityConfigsByTypeAndLevel(CityEntityType.GetEntityType(type), level)?.Id);
    }

    /// <summary>
    /// The original price stays 500 in both cases, so a window can show it beside the discounted
    /// one.
    /// </summary>
    [Theory]
    [InlineData("premium 400", 400)]
    [InlineData(null, 500)]
    public void A_premium_expansion_costs_its_discounted_price_if_it_has_one(string? discount, int price)
    {
        var offer = new PremiumExpansionConfig(new CityEntityPremiumExpansionVO
        {
            requirements = new() { resources = Record("premium 500") },
            discount = discount is null ? null : new() { resources = Record(discount) },
        });

        Assert.Equal((500, price), (offer.OriginalPrice, offer.Requirements.Costs.GetValueFor(Premium)));
    }

    /// <summary>
    /// The working level 2 takes back its 80 population and 20 ranking points, and the culture of
    /// 30 that its negative requirement had given. Unconnected, it gives no culture, so none is
    /// lost. While upgrading, level 1 is what still works: 50 population, 10 points and no culture.
    /// The money of 9 comes from level 2 throughout.
    /// </summary>
    [Theory]
    [InlineData("idle", "money 9, population -80, culture -30, rankingpoint -20")]
    [InlineData("unconnected", "money 9, population -80, rankingpoint -20")]
    [InlineData("upgrading", "money 9, population -50, rankingpoint -10")]
    public void A_sale_loses_what_the_working_level_provides(string state, string expected)
    {
        Define("House", "residential", with: vo =>
            (vo.provisions, vo.rankingPoints) = (new() { resources = Record("population 50") }, 10));
        var second = Define("House", "residential", 2, vo =>
        {
            (vo.provisions, vo.rankingPoints) = (new() { resources = Record("population 80") }, 20);
            (vo.requirements, vo.resale_resources) = (new() { resources = Record("culture -30") }, Record("money 9"));
        });
        var house = Build(
            second, state: state switch { "idle" => new IdleVO(), "upgrading" => new UpgradingVO(), _ => new UnconnectedVO() });

        Assert.Equal(expected, Text(Client.Get<ICityEntitySellCostDataProvider>().GetEntitySellCosts(house)));
    }

    [Fact]
    public void The_build_menu_offers_first_levels_of_the_own_people_and_the_best_researched_premium_level()
    {
        List<string> preloaded = [], offered = [];
        // The factory is replaced by one that notes the id of each config it is asked for, so the
        // order of the list is the order of the menu.
        Play<IBuildingSlotConfigurationFactory>(preloaded).Answer("CreateConfigurationFor", arguments =>
        {
            offered.Add(((ICityEntityConfig)arguments[0]!).Id);
            return null;
        });
        void Offer(string name, int order, string type = "culture", int level = 1, string race = "humans") =>
            Define(name, type, level, vo => (vo.category, vo.displayOrder, vo.race) = ("basics", order, race));
        Offer("Trader", 1, "trader");
        Offer("Well", 5, race: "");
        Offer("Statue", 2);
        Offer("Statue", 2, level: 2);
        Offer("Grove", 3, race: "elves");
        Offer("Bench", 6);
        foreach (var level in (int[])[1, 2, 3])
            Offer("Forge", 4, "premium_production", level);
        // Level 3 is entered as not researched, so the menu falls back to Forge_2, although other
        // buildings are offered at level 1.
        Inner<CityResearchModel>().AddResearchEntry("Forge_3", false);
        // A cap of 1 and one trader built: the trader has the lowest display order, yet moves to
        // the end of the menu because no more can be placed.
        Inner<CityEntityConfigCapsModel>().SetCityEntityCaps(new Dictionary<string, int> { ["Trader"] = 1 });
        Build(Configs.GetCityEntityConfigForEntityId("Trader_1")!);

        Client.Get<IBuildingSlotConfigDataProvider>().GetSlotConfigForCategoryFromBaseName("well");

        // Grove is missing as it belongs to the elves, and Statue_2 as it is no first level. Well
        // belongs to no people and is offered to everyone.
        Assert.Equal(["Statue_1", "Forge_2", "Well_1", "Bench_1", "Trader_1"], offered);
        Assert.Equal(4, preloaded.Count);
    }
}
