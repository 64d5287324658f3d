using Tessary.World.Content;

namespace Tessary.World.Features;

internal sealed class CityFeature : Feature
{
    public override IEnumerable<StaticTables.Table> Tables =>
    [
        StaticTables.Of("city.Buildings", Blueprints.All.GroupBy(each => each.People)
            .SelectMany(people => people.Select(BlueprintRecords.ToRecord)).DistinctBy(record => record.id)),
        StaticTables.Of("city.ConnectionsStrategies", Connections.Records()),
        StaticTables.Of("city.StreetInhabitants", [BlueprintRecords.Inhabitants()]),
        StaticTables.Of("city.CityEntityCaps", [BlueprintRecords.Caps()]),
    ];

    public override void StartUp(Turn turn, StartupVO data)
    {
        data.city_map = turn.TellMap();
        data.mapSize = new CityGridSizeVO { width = Grid.Size, height = Grid.Size };
        data.city_population = CityRecords.Population(turn.City);
        data.city_culture = CityRecords.Culture(turn.City);
        turn.Responses.Add(new ResponseCityMapServiceUpdateExpansions { ResponseData = ExpansionRecords.Offers(turn.City) });
    }

    public override IEnumerable<ServerResponse> Totals(Turn turn) =>
    [
        new ResponseCityResourcesServiceGetCityPopulation { ResponseData = CityRecords.Population(turn.City) },
        new ResponseCityResourcesServiceGetCityCulture { ResponseData = CityRecords.Culture(turn.City) },
        new ResponseCityMapServiceUpdateExpansions { ResponseData = ExpansionRecords.Offers(turn.City) },
    ];
}
