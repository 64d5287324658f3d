/*
 * Connects research to the life of a city. Found prepares a new city, CatchUp brings an older one
 * to the present prices, StartUp fills the first data for the client, and Totals repeats the parts
 * that can change in play. The rules come from Research and the records from ResearchRecords.
 */
using Tessary.World.Content;

namespace Tessary.World.Features;

/// <summary>Tells the client of the research tree, and of the buildings and parts of the game that are unlocked.</summary>
internal sealed class ResearchFeature : Feature
{
    public override IEnumerable<StaticTables.Table> Tables =>
    [
        StaticTables.Of("ResearchTechnologies", People.Both.SelectMany(ResearchRecords.Of)),
        StaticTables.Of("ResearchTechnologySections", Chapter.All.Select((_, index) => ResearchRecords.OfChapter(index + 1))),
        StaticTables.Of("FocusMarkerTooltips", FocusMarkers.Records()),
    ];

    public override void Found(City city, StartingWorld start, Random chance)
    {
        // A new city begins at the present prices. Without this flag, CatchUp would have
        // FormerPrices treat it as an older one.
        city.HasSharedPrices = true;
        if (start == StartingWorld.HeadStart)
            city.EarlierProvinces = 2;
        else if (start == StartingWorld.Advanced)
            StandBeforeTheLastGate(city);
    }

    public override void CatchUp(Turn turn) => FormerPrices.MakeGood(turn.City);

    public override void StartUp(Turn turn, StartupVO data)
    {
        data.user_data.technologySection = ResearchRecords.OfChapter(Research.ChapterOf(turn.City));
        data.features = ResearchRecords.Features(turn);
        data.featureTechnologies = ResearchRecords.FeatureTechnologies(turn.City.People);
        data.knowledgePointPackages = ResearchRecords.KnowledgePackages(turn.City);
        data.unlocked_items = ResearchRecords.Unlocks(turn.City);
    }

    public override IEnumerable<ServerResponse> Totals(Turn turn) =>
    [
        new ResponseFeaturesServiceGetFeatures { ResponseData = ResearchRecords.Features(turn) },
        new ResponseCityResearchServiceUpdateTechnologySection { ResponseData = Research.ChapterOf(turn.City) },
        new ResponseCityResourcesServiceBuyResourcePackage { ResponseData = ResearchRecords.KnowledgePackages(turn.City) },
    ];

    private static void StandBeforeTheLastGate(City city)
    {
        // Takes the last gate in the order of Technologies.All, so a later gated chapter would
        // move this start along with it.
        var gate = Technologies.All.Last(technology => technology.Gate > 0);
        city.EarlierProvinces = gate.Gate - city.ProvincesCleared;
        // Sums the costs over all parents before looking at the stock. Two parents that cost 100
        // and 50 of one resource need 150 together, and checking each alone would count the same
        // stock twice.
        var needed = new Amounts();
        foreach (var missing in Technologies.ParentsOf(gate))
        {
            // Leaves each parent three points short, so the player still has to invest and pay.
            // This expects Knowledge to be at least 3.
            city.Invested[missing.Key] = missing.Knowledge - 3;
            foreach (var (resource, amount) in missing.Costs)
                needed[resource] = needed.GetValueOrDefault(resource) + amount;
        }

        // Adds only what the city lacks for these technologies, to leave room in the city's stores.
        Treasury.Receive(city, city.Stock.MissingFor(needed));
    }
}
