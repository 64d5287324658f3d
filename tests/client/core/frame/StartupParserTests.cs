/*
 * Feeds one hand-made StartupVO to three start-up parsers and checks what they hand to the model
 * setters. Actors replace the setters: the trade and unlocked-areas calls are written to one list,
 * and the culture resource is caught from the first argument of UpdateResource.
 */
using Tessary.Api.Records;
using Tessary.Client.Core.Frame.Startup;
using Tessary.Client.Game.Buildings.Population;
using Tessary.Client.Game.City.Grid;
using Tessary.Client.Game.Resources;
using Tessary.Client.Game.Trade;

namespace Tessary.Client.Tests.Core.Frame;

public sealed class StartupParserTests : StageTest
{
    [Fact]
    public void The_fee_is_a_fraction_culture_is_what_is_left_and_a_city_may_lack_its_buildings()
    {
        var (container, calls) = (new Container { MakeStandIn = StandIns.Of }, new List<string>());
        Resource? culture = null;
        Actor.Bind<ITradeOffersModelSetters>(container, calls);
        Actor.Bind<IUnlockedAreasModelSetters>(container, calls);
        Actor.Bind<IResourcesModelSetters>(container).Answer("UpdateResource", call => culture = (Resource?)call[0]);
        var startup = new StartupVO
        {
            trade_fee_percentage = 15,
            city_culture = new() { currentCulture = 120, currentCultureDemand = 150 },
            city_map = new(),
            mapSize = new() { width = 5, height = 5 },
        };

        // The calls are compared as an ordered list, so the trade parser has to run before the map
        // parser. The empty city_map must not stop the map parser from updating the areas.
        foreach (var parser in new[] { typeof(TradeRatioStartupParser), typeof(CityMapStartupParser),
            typeof(PopulationStartupParser) })
            ((IStartupParser)container.Create(parser)).Parse(startup);

        // 15 percent arrives as 15 / 100 = 0.15, and culture as 120 - 150 = -30.
        Assert.Equal(["SetBaseTraderFee(0.15)", "UpdateUnlockedAreasWithVOs()"], calls);
        Assert.Equal(new Resource(ResourceType.CULTURE, -30), culture);
    }
}
