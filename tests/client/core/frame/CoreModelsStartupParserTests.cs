/*
 * Feeds one start-up record to the parser and checks which setters it calls and with what values.
 * Recording actors are bound in the container first, because the parser gets its models when it is
 * created.
 */
using Tessary.Client.Core.Api.Records;
using Tessary.Client.Core.Frame.Startup;
using Tessary.Client.Game.Resources;
using Tessary.Client.Game.Trade;

namespace Tessary.Client.Tests.Core.Frame;

public sealed class CoreModelsStartupParserTests : StageTest
{
    [Fact]
    public void TheFeeIsAFractionCultureIsWhatIsLeftAndACityMayLackItsBuildings()
    {
        var (container, calls) = (new Container { Understudies = StandIns.Of }, new List<string>());
        Resource? culture = null;
        Actor.Bind<ITradeOffersModelSetters>(container, calls);
        Actor.Bind<IUnlockedAreasModelSetters>(container, calls);
        Actor.Bind<IResourcesModelSetters>(container).Answer("UpdateResource", call => culture = (Resource?)call[0]);

        container.Create<CoreModelsStartupParser>().Parse(new StartupVO
        {
            trade_fee_percentage = 15,
            city_culture = new() { currentCulture = 120, currentCultureDemand = 150 },
            army_details = new(),
            city_map = new(),
            mapSize = new() { width = 5, height = 5 },
        });

        // A percentage of 15 reaches the model as the fraction 0.15. The empty city_map must not
        // stop the parser.
        Assert.Equal(["SetBaseTraderFee(0.15)", "UpdateUnlockedAreasWithVOs()"], calls);
        // Culture is what remains after demand: 120 - 150 = -30, so a shortage is passed on as a
        // negative amount.
        Assert.Equal(new Resource(ResourceType.CULTURE, -30), culture);
    }
}
