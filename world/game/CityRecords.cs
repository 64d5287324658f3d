using Tessary.World.Catalogue;
using Tessary.World.Rules;
using Tessary.World.State;

namespace Tessary.World.Game;

/// <summary>A city's sums as the client is told of them.</summary>
internal static class CityRecords
{
    /// <summary>Names every resource, because the client keeps its old amount of any that is left out.</summary>
    public static CityResourceVO Stock(City city)
    {
        var census = Census.Of(city);
        var amounts = Resources.Ids.Union(city.Stock.Amounts.Keys).ToDictionary(id => id, id => city.Stock[id]);
        (amounts[Resources.Population], amounts[Resources.Culture]) = (census.FreePopulation, census.FreeCulture);
        return new CityResourceVO
        {
            resources = amounts,
            strategy_points = new StrategyPointsVO
            {
                baseSP = Timeline.KnowledgeCap,
                maxSP = Timeline.KnowledgeCap,
                currentSP = city.Stock[Resources.Knowledge],
                producingTime = Timeline.KnowledgeSeconds,
                nextSpIn = city.KnowledgeDue == 0 ? Timeline.KnowledgeSeconds : (int)(city.KnowledgeDue - city.Now),
            },
        };
    }

    public static CityResourceVO Caps(City city) => Resources.Record(Treasury.CapsOf(city));

    public static CityPopulationVO Population(City city)
    {
        var census = Census.Of(city);
        return new CityPopulationVO { currentPopulation = census.Population, currentPopulationDemand = census.PopulationDemand };
    }

    public static CityCultureVO Culture(City city)
    {
        var census = Census.Of(city);
        List<int> needed = [.. Enumerable.Range(0, Census.CultureBonuses.Length).Select(census.CultureNeededFor)];
        var level = census.CultureLevel;
        return new CityCultureVO
        {
            currentCulture = census.Culture,
            currentCultureDemand = census.CultureDemand,
            currentCultureLevel = level,
            currentProductionModifier = 1 + Census.CultureBonuses[level] / 100.0,
            neededForCurrentLevel = needed[level],
            neededForNextLevel = level + 1 < needed.Count ? needed[level + 1] - census.FreeCulture : 0,
            cultureBonusLevels = [.. Census.CultureBonuses],
            requiredCultureBonusLevels = needed,
        };
    }

    public static List<RelicVO> Relics(City city) =>
    [
        .. Good.All.Select(good => new RelicVO
        {
            relic_id = good.Id,
            amount = city.Stock[good.Relic],
            boosts = city.BoostedGoods.Contains(good.Id),
            chain = good.Chain,
            quality = good.Quality,
        }),
    ];

    public static List<RelicBoostGoodVO> BoostedGoods(City city) =>
    [
        .. from good in Good.All
           where city.BoostedGoods.Contains(good.Id)
           let quality = $"{good.Quality}"
           select new RelicBoostGoodVO { good_id = good.Id, relic_id = good.Id, good_type = "common", quality = quality },
    ];

    public static List<ActiveBoostVO> ActiveBoosts(City city) =>
    [
        .. from boost in Boosts.Of(city)
           where boost.Percent > 0
           select new ActiveBoostVO
           {
               resource = boost.Resource,
               sources = [new BoostSourceVO { category = boost.Category, modifier = "factor", value = boost.Percent / 100.0 }],
           },
    ];

    /// <summary>Also those of armories that are cut off: the client leaves them out of its sums by itself.</summary>
    public static List<EffectVO> Effects(City city) =>
    [
        .. from building in city.Buildings
           where building.Finished?.Role == Role.Armory
           select new EffectVO
           {
               confId = Units.ArmoryEffectId,
               ownerId = $"{building.Id}",
               owner = building.Blueprint.Design.BaseName,
               level = building.Finished!.Level,
               permanent = true,
           },
    ];

    public static ArmyDetailsVO Army(City city) => new()
    {
        availableUnitTypeIds = [.. Units.Of(city.People).Select(unit => unit.Id)],
        unitSquads =
        [
            .. from unit in Units.Of(city.People)
               where city.Stock[unit.BaseName] > 0
               select new UnitSquadVO { unitTypeId = unit.Id, size = city.Stock[unit.BaseName] },
        ],
        maxHitpointsReference = 12 * Units.HitPointsPerWeight,
        maxBaseDamageReference = 12 * Units.DamagePerWeight,
        maxUnitWeightReference = Units.MaxWeight,
        baseClusterSize = Units.BaseTrainingSize,
        trainingClusterSize = Queues.TrainingSize(city),
        battleClusterSize = 12 * Research.ChapterOf(city),
    };
}
