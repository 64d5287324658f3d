/*
 * Checks how boosts from several sources add to a building's production, and what relics tell
 * about their own boost. Boost turns a short text into active sources for steel, and Added returns
 * what they add to a base of 100. SendRelics fills the relics model for the tests that ask about
 * levels and boosted goods.
 */
using System.Globalization;
using Tessary.Api.Records;
using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Buildings.Entities;
using Tessary.Client.Game.Buildings.Production;
using Tessary.Client.Game.Buildings.Sets;
using Tessary.Client.Game.Resources;
using Tessary.Client.Game.Resources.Relics;

namespace Tessary.Client.Tests.Game;

public sealed class BoostTests : CityTest
{
    /// <summary>
    /// Relics and culture add up, and spells multiply the result: 130 times 1.5 is 195, so 95 is
    /// added. Each part is rounded up alone, so 33.3 twice gives 68. A base production boost comes
    /// first and does not count as boosted: 120 times 1.5 is 180. Within a category the first
    /// source counts, unless one for this very building has a value other than zero; sources for
    /// other buildings are ignored.
    /// </summary>
    [Theory]
    [InlineData("relics 0.1, culture 0.2, spells 0.5", 95, true)]
    [InlineData("relics 0.15", 15, true)]
    [InlineData("relics 0.333, culture 0.333", 68, true)]
    [InlineData("event +5", 5, true)]
    [InlineData("boost_base_production 0.2", 20, false)]
    [InlineData("boost_base_production 0.2, never_seen 0.5", 80, true)]
    [InlineData("relics -0.5", 0, false)]
    [InlineData("culture 0.1, culture 0.2", 10, true)]
    [InlineData("relics 0.1, relics 0.3 1, culture 0.5 2", 30, true)]
    [InlineData("relics 0.2, relics 0 1", 20, true)]
    public void Boosts_on_a_hundred(string sources, int added, bool isBoosted)
    {
        var mill = Build(Define("Mill"));
        Boost(sources);

        Assert.Equal((added, isBoosted), (Added(mill, out var boosted), boosted));
    }

    /// <summary>
    /// The relic half is left out in both cases. Culture adds 1, and the builders bonus adds 20
    /// only when the building yields supplies and not a good such as steel.
    /// </summary>
    [Theory]
    [InlineData("steel", 1)]
    [InlineData("supplies", 21)]
    public void Event_buildings_get_no_relic_boost_and_the_builders_bonus_only_without_goods(string yields, int added)
    {
        Play<ICityEntityProductionDataProvider>().Answer("GetResourceType", ResourceType.GetResourceTypeForString(yields));
        DefineSets("goods_all steel");
        var stall = Build(Define("Stall", with: building => building.components = new() { ["is_event_building"] = new() }));
        Boost("relics 0.5, builders_bonus 0.2, culture 0.01");

        Assert.Equal(added, Added(stall, out _));
    }

    /// <summary>
    /// The set bonus lifts 100 to 110, and culture then takes half of that: 10 and 55 make 65.
    /// </summary>
    [Fact]
    public void A_set_bonus_raises_the_amount_that_other_boosts_work_on()
    {
        var member = Actor.Of<ISetBuilding>().Answer("BoostsMultipleProduction", true).Answer("GetCurrentProductionBonus", 0.1f);
        Play<ISetBuildingsDataProvider>().Answer("GetSetBuilding", member.As<ISetBuilding>());
        Boost("culture 0.5");

        Assert.Equal(65, Added(Build(Define("Mill")), out _));
    }

    /// <summary>
    /// Levels begin at 0, 10 and 25 relics. With 12, two are collected beyond the level at 10 and
    /// the step to 25 is 15 wide; with 30 the last level is reached and nothing more is needed.
    /// </summary>
    [Theory]
    [InlineData(12, 2, 15)]
    [InlineData(10, 0, 15)]
    [InlineData(30, 5, 0)]
    public void A_relic_boost_tells_its_strength_and_the_way_to_the_next_level(int amount, int collected, int needed)
    {
        Inner<ProductionBoostConfig>().SetProductionBoosts([new(), new() { relics_needed = 10 }, new() { relics_needed = 25 }]);
        SendRelics(amount);
        Boost("relics 0.3, event 0.05, culture 0.5 1");

        var boosts = Client.Get<IRelicBoostsProvider>().GetBoosts();

        Assert.Equal(["steel", "sentientsilk"], boosts.Select(boost => boost.Relic.GoodResourceType!.GetName()));
        // The 35 joins relics and event; the culture source belongs to building 1 and stays out.
        Assert.Equal((35, collected, needed), (boosts[0].BoostPercentage, boosts[0].RelicsCollected, boosts[0].RelicsNeeded));
    }

    [Fact]
    public void Only_a_manufactory_of_the_boosted_good_is_boosted()
    {
        SendRelics(1);
        var relics = Client.Get<IRelicBoostsProvider>();

        Assert.True(relics.IsRelicBoostedManufactory(Making("steel", "goods")));
        Assert.False(relics.IsRelicBoostedManufactory(Making("steel", "residential")));
        // The boosted silk is the sentient kind, so a maker of plain silk does not match.
        Assert.False(relics.IsRelicBoostedManufactory(Making("silk", "goods")));
        // Marble and steel relics share quality 1, and the boost there is on steel, so a marble
        // maker is answered with steel.
        Assert.Equal(Steel, relics.GetBoostedGoodTypeForProductionGood(Making("marble", "goods")));

        Inner<RelicsModel>().UpdateRelicBoosts([]);
        Assert.Empty(relics.GetBoosts());

        ICityEntityConfig Making(string good, string type) =>
            Define(type + good, type, with: b => b.production = Manual(Product($"{good} 1")));
    }

    private void SendRelics(int amount)
    {
        Inner<RelicsModel>().UpdateRelics(
        [
            new() { relic_id = "silk", quality = 2 }, new() { relic_id = "marble", quality = 1 },
            new() { relic_id = "steel", quality = 1, amount = amount },
        ]);
        Inner<RelicsModel>().UpdateRelicBoosts(
        [
            new() { relic_id = "steel", good_id = "steel", good_type = "common" },
            new() { relic_id = "silk", good_id = "silk", good_type = "sentient" },
        ]);
    }

    private int Added(ICityEntity entity, out bool isBoosted) =>
        Client.Get<IBoostDataProvider>().GetProductionBoostAmountForEntity(100, Steel, entity.Id, out isBoosted);

    /// <summary>Each source is its category, a factor or a signed plain value, and perhaps a building's id.</summary>
    private void Boost(string sources) => Client.Get<IBoostModelDataManipulator>().SetActiveBoosts(
    [
        new()
        {
            resource = "steel",
            sources = [.. sources.Split(", ").Select(text => text.Split(' ')).Select(words =>
            {
                // A third word ties the source to one building by id; without it the source holds
                // for the whole city. A leading plus marks a plain amount instead of a factor.
                var source =
                    words.Length > 2 ? new LocalBoostSourceVO { cityMapEntityId = int.Parse(words[2]) } : new BoostSourceVO();
                (source.category, source.modifier) = (words[0], words[1][0] == '+' ? "value" : "factor");
                // Parsing is independent of the machine's language, where a decimal point could
                // otherwise be misread.
                source.value = double.Parse(words[1], CultureInfo.InvariantCulture);
                return source;
            })],
        },
    ]);
}
