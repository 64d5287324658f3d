/*
 * Checks how timed changes from the server, such as sales, alter building configs without touching
 * the defined ones. Change describes a single change, Send delivers a list of them for the Mill as
 * a server answer, and Sale is then asked for the manipulated config. DefineMill gives every test
 * the same base to calculate from.
 */
using Tessary.Api.Records;
using Tessary.Api.Services;
using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Buildings.Manipulations;
using Tessary.Client.Game.Buildings.Requirements;
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Tests.Game;

public sealed class ValueManipulationTests : CityTest
{
    private IValueManipulationDataProvider Sale => Client.Get<IValueManipulationDataProvider>();

    /// <summary>
    /// Revenue changes build on each other: 10 times 1.5 times 1.5 is 22.5, cut to 22. Of two time
    /// changes only the last counts, so 60 becomes 30 and the override to 100 is lost. Path index 1
    /// means option 2, which the mill lacks; it is added once from option 1's base values, as 20 in
    /// 120.
    /// </summary>
    [Fact]
    public void Revenues_compound_the_last_time_decides_and_a_missing_option_is_added_once()
    {
        var mill = DefineMill();
        Send(
            Change("productsRevenue", "products__product__0__revenue", 1.5),
            Change("productsRevenue", "products__product__0", 1.5),
            Change("productsProductionTime", "products__product__0", 100, "override"),
            Change("productsProductionTime", "products__product__0", 0.5),
            Change("productsRevenue", "products__product__1", 2), Change("productsProductionTime", "products__product__1", 2));

        Assert.Equal(
            ["1: steel 22 in 30", "2: steel 20 in 120", "3: steel 7 in 60"],
            Sale.GetManipulatedConfig(mill)!.Production.Products.Select(
                p => $"{p.OptionId}: {Text(p.Revenue)} in {p.ProductionTime}"));
        Assert.Equal([true, false], mill.Production.Products.Select(product => Sale.IsProductRevenueManipulated(mill, product)));
        // The defined config keeps its 10, so manipulation works on a copy.
        Assert.Equal("steel 10", Text(mill.Production.Products[0].Revenue));
    }

    [Fact]
    public void A_sale_begins_and_ends_for_every_level_alike()
    {
        DefineMill(level: 2);
        ICityEntityConfig[] levels = [DefineMill(), Configs.GetCityEntityConfigForEntityId("Mill_2")!];
        var discount = Change("requirementsResources", "requirements__resources__money", 0.5);
        // The sale runs from second 50 to second 100. The prices are read at 0, 60 and 120, which
        // is before, during and after it.
        discount.validFrom += 50;
        Send(discount);

        Assert.Equal([101, 101], Prices());
        Wait(60);
        // Half of 101 is 50.5 and is cut to 50.
        Assert.Equal([50, 50], Prices());
        var site = Build(levels[0], state: new ConstructionVO { next_state_transition_in = 10 });
        // The sell price of an unfinished site follows the price in force, not the defined 101.
        Assert.Equal(50, Client.Get<ICityEntitySellCostDataProvider>().GetEntitySellCosts(site).GetValueFor(Money));
        // While nothing changes, the same instance is handed out again.
        Assert.Same(Sale.GetManipulatedConfig(levels[0]), Sale.GetManipulatedConfig(levels[0]));
        Assert.True(Sale.IsRequirementsResourceManipulated(levels[0], Money));
        Wait(60);
        Assert.Equal([101, 101], Prices());

        int[] Prices() => [.. levels.Select(level => Sale.GetManipulatedConfig(level)!.Requirements.Costs.GetValueFor(Money))];
    }

    /// <summary>
    /// A bad action or path rejects the whole message, so the earlier doubling to 20 stands. An
    /// unknown processor drops only its own change: the tripling holds and gives 30, not 60, since
    /// a new message replaces the last one.
    /// </summary>
    [Theory]
    [InlineData("productsRevenue", "products__product__0", "divide", 20)]
    [InlineData("productsRevenue", "products__product__", "multiply", 20)]
    [InlineData("unheardOf", "products__product__0", "multiply", 30)]
    public void An_unreadable_message_changes_nothing_but_an_unknown_processor_is_only_skipped(
        string processor, string path, string action, int revenue)
    {
        var mill = DefineMill();
        Send(Change("productsRevenue", "products__product__0", 2));

        Send(Change("productsRevenue", "products__product__0", 3), Change(processor, path, 5, action));

        Assert.Equal(revenue, Sale.GetManipulatedProduct(mill, mill.Production.Products[0])!.RevenueResource!.Value);
        Assert.Single(Client.Problems.Distinct(), problem => problem.Contains(processor) || problem.Contains("Exception"));
        // An empty list ends all changes, after which there is no manipulated config at all.
        Receive(new ResponseValueManipulationServiceGetValueManipulations { ResponseData = [] });
        Assert.Null(Sale.GetManipulatedConfig(mill));
    }

    [Fact]
    public void An_entry_of_ones_own_changes_kind_provisions_and_stage_and_never_stacks()
    {
        var actions = Client.Get<IValueManipulationActionFactory>();
        var (times, replace) = (actions.GetPropertyAction("multiply"), actions.GetPropertyAction("override"));
        var entry = new ValueManipulationEntry(
            ValueManipulationEntryType.ENTITY_CONFIG,
            "Mill",
            new ProductsRevenueTypeManipulationProperty(Marble, 0.5, times, optionId: 1),
            new ProvisionsManipulationProperty(ResourceType.CULTURE, 40, replace),
            new EvolveStageManipulationProperty(4, times));

        // Applying the entry twice must equal applying it once: 10 steel become 5 marble, where a
        // second halving would leave less.
        var evolved = Sale.ManipulateConfig(Sale.ManipulateConfig(DefineMill(), entry), entry);

        Assert.Equal(
            ("marble 5", "culture 40", 4),
            (Text(evolved.Production.Products[0].Revenue), Text(evolved.Provisions.Resources), evolved.EvolveStage));
    }

    /// <summary>
    /// The gap between options 1 and 3 is what the test of a missing option needs, and the odd
    /// price shows how halves are rounded.
    /// </summary>
    private ICityEntityConfig DefineMill(int level = 1) => Define("Mill", level: level, with: building =>
    {
        building.production = Manual(Product("steel 10"), Product("steel 7", option: 3));
        building.requirements = new() { resources = Record("money 101") };
    });

    /// <summary>
    /// Valid for 100 seconds from the stage's own clock, the one that Wait moves, so tests can step
    /// into and out of the period.
    /// </summary>
    private ManipulatedPropertyVO Change(string processor, string path, double value, string action = "multiply")
    {
        var now = (int)Client.Host.Stage.Time.Clock.GetUtcNow().ToUnixTimeSeconds();
        var end = now + 100;
        return new() { processor = processor, property = path, value = value, action = action, validFrom = now, validTo = end };
    }

    private void Send(params ManipulatedPropertyVO[] changes) => Receive(new ResponseValueManipulationServiceGetValueManipulations
    {
        ResponseData = [new() { target = "Mill", handler = "entityConfig", manipulations = [.. changes] }],
    });
}
