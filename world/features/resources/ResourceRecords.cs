namespace Tessary.World.Features;

/// <summary>Describes a city's resources, and the boosts to their production, to the client.</summary>
internal static class ResourceRecords
{
    /// <summary>
    /// Lists every resource, even those of which the city has none. The client would keep the old amount of a missing resource.
    /// </summary>
    public static CityResourceVO Stock(City city)
    {
        var census = Census.Of(city);
        var amounts = Resources.Ids.Union(city.Stock.Amounts.Keys).ToDictionary(id => id, id => city.Stock[id]);
        amounts[Resources.Population] = census.FreePopulation;
        amounts[Resources.Culture] = census.FreeCulture;
        amounts[Provisions.NeededOf(Resources.Population)] = census.PopulationDemand;
        foreach (var provision in Provisions.All)
        {
            amounts[provision] = Provisions.Free(city, provision);
            amounts[Provisions.NeededOf(provision)] = Provisions.Needed(city, provision);
        }
        return new CityResourceVO
        {
            resources = amounts,
            strategy_points = new StrategyPointsVO
            {
                baseSP = Timeline.KnowledgeCap,
                maxSP = Timeline.KnowledgeCapOf(city),
                currentSP = city.Stock[Resources.Knowledge],
                producingTime = Timeline.KnowledgeSecondsOf(city),
                nextSpIn = city.KnowledgeDue == 0 ? Timeline.KnowledgeSecondsOf(city) : (int)(city.KnowledgeDue - city.Now),
            },
        };
    }

    public static CityResourceVO Caps(City city) => Resources.Record(Treasury.CapsOf(city));

    public static List<RelicVO> Relics(City city) =>
    [
        .. Good.All.Select(good => new RelicVO
        {
            relic_id = good.Id,
            amount = city.Stock[good.Relic],
            boosts = RelicBoost.Of(city).Any(boost => boost.Good == good && boost.IsActive(city)),
            chain = good.Chain,
            quality = good.Quality,
        }),
    ];

    public static List<RelicBoostGoodVO> BoostedGoods(City city) =>
    [
        .. from boost in RelicBoost.Of(city)
           let id = boost.Good.Id
           select new RelicBoostGoodVO
           {
               good_id = id, relic_id = id, good_type = boost.Type, quality = $"{boost.Good.Quality}",
           },
    ];

    public static List<ActiveBoostVO> ActiveBoosts(City city)
    {
        var general = Boosts.Of(city).Where(boost => boost.Percent > 0).Select(boost => (
            boost.Resource,
            Source: new BoostSourceVO { category = boost.Category, modifier = "factor", value = boost.Percent / 100.0 }));
        var local = Boosts.OfSpells(city).Select(boost => (
            boost.Resource,
            Source: (BoostSourceVO)new LocalBoostSourceVO
            {
                category = "spells",
                modifier = "factor",
                value = boost.Factor,
                cityMapEntityId = boost.BuildingId,
            }));
        var own = OwnYields.Of(city).Select(part => (
            part.Resource,
            Source: (BoostSourceVO)new LocalBoostSourceVO
            {
                category = "boost_additive_production",
                modifier = "value",
                value = part.Amount,
                cityMapEntityId = part.BuildingId,
            }));
        return
        [
            .. from boost in general.Concat(local).Concat(own)
               group boost.Source by boost.Resource into sources
               select new ActiveBoostVO { resource = sources.Key, sources = [.. sources] },
        ];
    }
}
