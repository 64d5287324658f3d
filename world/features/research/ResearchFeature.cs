using Tessary.World.Content;

namespace Tessary.World.Features;

internal sealed class ResearchFeature : Feature
{
    public override IEnumerable<StaticTables.Table> Tables =>
    [
        StaticTables.Of("ResearchTechnologies", People.Both.SelectMany(Technologies.Records)),
        StaticTables.Of("ResearchTechnologySections", Technologies.Chapters),
    ];

    public override void StartUp(Turn turn, StartupVO data)
    {
        var city = turn.City;
        data.features = ResearchRecords.Features(city);
        data.featureTechnologies =
        [
            .. from technology in Technologies.All
               from part in technology.Opens
               select new FeatureTechnologyVO { featureId = part, techId = technology.IdFor(city.People) },
        ];
        data.unlocked_items = ResearchRecords.Unlocks(city);
        data.knowledgePointPackages = ResearchRecords.KnowledgePackages(city);
    }

    public override IEnumerable<ServerResponse> Totals(Turn turn) =>
    [
        new ResponseFeaturesServiceGetFeatures { ResponseData = ResearchRecords.Features(turn.City) },
        new ResponseCityResearchServiceUpdateTechnologySection { ResponseData = Research.ChapterOf(turn.City) },
    ];
}
