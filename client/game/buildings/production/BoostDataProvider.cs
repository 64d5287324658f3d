using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Buildings.Sets;
using Tessary.Client.Game.City.Map;
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Buildings.Production;

/// <summary>Calculates how much boosts add to productions. For an unknown building, only city-wide boosts count.</summary>
public interface IBoostDataProvider
{
    /// <summary>Returns the amount that all boosts together add.</summary>
    /// <param name="isBoosted">Whether boosts other than `BOOST_BASE_PRODUCTION` add something.</param>
    int GetProductionBoostAmountForEntity(
        int staticProductionAmount, ResourceType resourceType, int entityId, out bool isBoosted);

    bool IsProductionBoostedForEntity(Resource resource, int entityId);

    /// <summary>Returns the amount that the boosts of one category add, rounded up.</summary>
    int GetBoostedProductionAmountForCategory(ResourceType resourceType, int resourceValue, BoostCategory category, int entityId);
}

/// <summary>Rounds each boost separately, like the server, so that players collect exactly the amounts that they see.</summary>
public sealed class BoostDataProvider(
    IBoostModelGetter boosts,
    ICityModelDataProvider city,
    ISetBuildingsDataProvider sets,
    ICityEntityProductionDataProvider production,
    IResourceModelDataProvider resources) : IBoostDataProvider
{
    private static readonly BoostCategory[] NotForEventBuildings =
        [BoostCategory.RELIC, BoostCategory.PET, BoostCategory.ANCIENT_WONDER, BoostCategory.POTION_EFFECT_MANUFACTORIES];

    public int GetProductionBoostAmountForEntity(
        int staticProductionAmount, ResourceType resourceType, int entityId, out bool isBoosted)
    {
        var baseAmount = staticProductionAmount + Boost(BoostCategory.BOOST_BASE_PRODUCTION, staticProductionAmount);
        var amount = baseAmount + SetBonus(entityId, baseAmount);
        var boosted = amount + BoostCategory.ADDITIVE.Sum(category => Boost(category, amount));
        boosted += Boost(BoostCategory.SPELLS, boosted);
        isBoosted = boosted > baseAmount;
        return boosted - staticProductionAmount;

        int Boost(BoostCategory category, int of) => GetBoostedProductionAmountForCategory(resourceType, of, category, entityId);
    }

    public bool IsProductionBoostedForEntity(Resource resource, int entityId)
    {
        GetProductionBoostAmountForEntity(resource.Value, resource.Type, entityId, out var isBoosted);
        return isBoosted;
    }

    public int GetBoostedProductionAmountForCategory(
        ResourceType resourceType, int resourceValue, BoostCategory category, int entityId)
    {
        if (boosts.GetActiveBoost(resourceType) is not { } boost || !boost.HasBoost(category, entityId))
            return 0;
        if (city.GetEntityById(entityId)?.CityEntityConfig is { IsEventBuilding: true } config && IsExcluded(category, config))
            return 0;

        var value = boost.GetValue(category, entityId);
        return CeilBoostedResult(boost.IsModifierFactor(category, entityId) ? value * resourceValue : value);
    }

    // Rounds to three decimals first, because floating-point errors would otherwise turn 15 % of 100 into 16.
    private static int CeilBoostedResult(float result) => (int)Math.Ceiling(Math.Round(result, 3));

    private int SetBonus(int entityId, int amount) =>
        city.GetEntityById(entityId) is { } entity
        && sets.GetSetBuilding(entity.CityEntityConfig) is { BoostsMultipleProduction: true } building
            ? CeilBoostedResult(building.GetCurrentProductionBonus(entity.AdjacencyCount) * amount)
            : 0;

    private bool IsExcluded(BoostCategory category, ICityEntityConfig eventBuilding) =>
        category == BoostCategory.BUILDERS_BONUS ? ProducesGoods(eventBuilding) : NotForEventBuildings.Contains(category);

    private bool ProducesGoods(ICityEntityConfig config) =>
        production.GetResourceType(city.GetEntityByBaseName(config.BaseEntityName)) is { } type
        && resources.IsResourceInResourceSet(type, ResourceSetId.ALL_GOODS);
}
