using Tessary.World.Content;

namespace Tessary.World.Features;

internal sealed class ResourcesFeature : Feature
{
    public override IEnumerable<StaticTables.Table> Tables =>
        [StaticTables.Of("Goods", Resources.Records()), StaticTables.Of("BasicValues", Prices.BasicValues())];

    public override void StartUp(Turn turn, StartupVO data)
    {
        var city = turn.City;
        data.resourceSets = Resources.Sets();
        data.resources = ResourceRecords.Stock(city);
        data.resources_cap = ResourceRecords.Caps(city);
        data.premium_prices = Prices.Records();
        data.player_relics = ResourceRecords.Relics(city);
        data.relic_boost_good = ResourceRecords.BoostedGoods(city);
        data.production_boost =
        [
            .. from level in Boosts.RelicLevels
               select new ProductionBoostVO { relics_needed = level.Relics, boost = level.Percent / 100.0 },
        ];
        turn.Responses.Add(new ResponseCityProductionServiceUpdateBoost { ResponseData = ResourceRecords.ActiveBoosts(city) });
    }

    public override IEnumerable<ServerResponse> Totals(Turn turn) =>
    [
        new ResponseCityResourcesServiceUpdateResourceCaps { ResponseData = ResourceRecords.Caps(turn.City) },
        new ResponseCityResourcesServiceGetResources { ResponseData = ResourceRecords.Stock(turn.City) },
        new ResponseCityResourcesServiceGetPremium { ResponseData = turn.City.Stock[Resources.Premium] },
        new ResponseRelicServiceGetRelicsInformation { ResponseData = ResourceRecords.Relics(turn.City) },
        new ResponseCityProductionServiceUpdateBoost { ResponseData = ResourceRecords.ActiveBoosts(turn.City) },
    ];
}
