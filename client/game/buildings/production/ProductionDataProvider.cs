/*
 * Answers questions about what buildings produce: amounts with bonuses, which products to list,
 * when they unlock and which random rewards are possible. It keeps no changing state and computes
 * each answer from the injected providers. The amounts build on each other: early collection takes
 * a share of the total with set bonuses, which in turn starts from the boosted amount. The product
 * lists compare products by kind, meaning the type of their revenue resource, so a product without
 * revenue has no kind.
 */
using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Buildings.Entities;
using Tessary.Client.Game.Buildings.Evolving;
using Tessary.Client.Game.Buildings.Sets;
using Tessary.Client.Game.City.Map;
using Tessary.Client.Game.Inventory;
using Tessary.Client.Game.Resources;
using Tessary.Client.Game.Rewards;

namespace Tessary.Client.Game.Buildings.Production;

public interface IProductionDataProvider
{
    /// <summary>Returns how much the building makes of the product, including boosts.</summary>
    int GetTotalProductionAmount(IEntityProduct product, int entityId);

    int GetTotalProductionAmountIncludingSetBonuses(IEntityProduct product, int entityId);

    /// <summary>Returns the amount that the player gets for collecting as early as possible.</summary>
    int GetEarlyCollectAmount(ICityEntity cityEntity);

    /// <summary>Whether the building makes both basic goods and sentient goods, which belong to later chapters.</summary>
    bool IsProducingMixedGoodTypes(ICityEntityProduction production);

    bool IsProducingMixedResources(ICityEntityProduction production);

    bool IsProducingMixedResources(ICityEntityConfig entityConfig);

    bool IsProducingResourcesOfResourceSet(ICityEntityProduction production, ResourceSetId setId);

    bool IsAutomaticMultiProduction(ICityEntityProduction production);

    bool IsPremiumBuildingInConstruction(ICityEntity cityEntity);

    bool HasNextLevelDifferentProductionTimes(ICityEntityConfig config);

    bool CanStartUnifiedProductions(CityEntityType configType);

    /// <summary>Returns the inventory item that is produced. Null if the product is a spell or no item at all.</summary>
    IItemConfig? GetProducedItemConfig(IEntityProduct entityProduct);

    Rarity GetProductRarity(IEntityProduct entityProduct);

    /// <summary>Returns the building's products, but only one product of each kind.</summary>
    List<IEntityProduct> GetCityEntityProducts(ICityEntityConfig? config);

    /// <summary>Returns all products except the first, which is the main product.</summary>
    IEnumerable<IEntityProduct> GetAdditionalMultiProductionProducts(ICityEntityProduction production);

    /// <summary>Returns the products that the building can make now or after upgrades, sorted by option id.</summary>
    List<IEntityProduct> GetProducts(ICityEntityConfig? cityEntityConfig);

    /// <summary>Returns the level from which the building can make the product. 0 if it can make the product already.</summary>
    int GetUnlockLevelForProduct(ICityEntityConfig entityConfig, IEntityProduct entityProduct);

    /// <summary>Returns one product of each kind: the one whose production time is closest to three minutes.</summary>
    List<IEntityProduct> GetReferenceProducts(IEnumerable<IEntityProduct> products);

    /// <summary>
    /// Sorts the products by kind, in the order of the reference list. Where a kind is missing, there is a null.
    /// </summary>
    List<IEntityProduct?> SyncSortingByType(
        IReadOnlyList<IEntityProduct> listToSync, IReadOnlyList<IEntityProduct> referenceList);

    IReadOnlyList<IRewardChance>? GetRandomProductionChances(ICityEntityConfig cityEntityConfig);
}

public sealed class ProductionDataProvider(
    IResourceModelDataProvider resources,
    IBoostDataProvider boosts,
    ICityEntityConfigsModelDataProvider configs,
    IItemConfigDataProvider items,
    ICityModelDataProvider city,
    ISetBuildingsDataProvider sets,
    IWeightedRewardModelDataProvider weightedRewards,
    IEvolvingBuildingsDataProvider evolving) : IProductionDataProvider
{
    public const int SENTIENT_SLOT_ID_IN_4_PRODUCTION_LAYOUT = 2;
    public const int SENTIENT_SLOT_ID_IN_6_PRODUCTION_LAYOUT = 1;
    public const int ASCENDED_SLOT_ID = 2;

    /// <summary>
    /// In seconds. `GetReferenceProducts` measures the distance to it: of 60, 240 and 900 seconds,
    /// 240 wins with a distance of 60.
    /// </summary>
    private const int REFERENCE_PRODUCTION_TIME = 180;

    /// <summary>
    /// The boost provider returns only the extra amount, so it is added to the base value. A
    /// product without revenue counts as 0.
    /// </summary>
    public int GetTotalProductionAmount(IEntityProduct product, int entityId) => product.RevenueResource is { } revenue
        ? revenue.Value + boosts.GetProductionBoostAmountForEntity(revenue.Value, revenue.Type, entityId, out _)
        : 0;

    /// <summary>
    /// Both extras are computed from the base value, so they add up and do not multiply. A base of
    /// 100 with a boost of 20 and a set bonus factor of 0.5 gives 100 + 20 + 50 = 170, not 180.
    /// </summary>
    public int GetTotalProductionAmountIncludingSetBonuses(IEntityProduct product, int entityId) =>
        GetTotalProductionAmount(product, entityId) + GetSetBuildingSelfProduction(entityId, product.RevenueResource?.Value ?? 0);

    /// <summary>
    /// The cast drops the fraction: a share of 0.5 of 75 gives 37. Without a current product the
    /// result is 0.
    /// </summary>
    public int GetEarlyCollectAmount(ICityEntity cityEntity) => cityEntity.CurrentProduct is { } product
        ? (int)(cityEntity.GetEarlyCollectPercentage() * GetTotalProductionAmountIncludingSetBonuses(product, cityEntity.Id))
        : 0;

    /// <summary>
    /// The two checks are independent, so different products may satisfy them.
    /// </summary>
    public bool IsProducingMixedGoodTypes(ICityEntityProduction production) =>
        IsProducingResourcesOfResourceSet(production, ResourceSetId.BASIC_GOODS) &&
        IsProducingResourcesOfResourceSet(production, ResourceSetId.SENTIENT_GOODS);

    /// <summary>
    /// Counts different revenue types, not products. Two products of the same type are not mixed,
    /// and products without revenue are ignored.
    /// </summary>
    public bool IsProducingMixedResources(ICityEntityProduction production) => KindsOf(production).Distinct().Count() > 1;

    public bool IsProducingMixedResources(ICityEntityConfig entityConfig) => IsProducingMixedResources(entityConfig.Production);

    public bool IsProducingResourcesOfResourceSet(ICityEntityProduction production, ResourceSetId setId) =>
        KindsOf(production).Any(kind => resources.IsResourceInResourceSet(kind, setId));

    public bool IsAutomaticMultiProduction(ICityEntityProduction production) =>
        production.HasPolicy(ProductionPolicy.AUTOMATIC) && production.Products.Count > 1;

    public bool IsPremiumBuildingInConstruction(ICityEntity cityEntity) =>
        cityEntity.IsInConstructionOrUpgrading() && cityEntity.CityEntityConfig.IsPremium;

    /// <summary>
    /// False as well if there is no next level or if either level lacks a reference product.
    /// </summary>
    public bool HasNextLevelDifferentProductionTimes(ICityEntityConfig config) =>
        config.Production.ReferenceProduct is { } current &&
        configs.GetCityEntityForNextLevel(config)?.Production.ReferenceProduct is { } next &&
        current.ProductionTime != next.ProductionTime;

    public bool CanStartUnifiedProductions(CityEntityType configType) =>
        configType.IsWorkshop || configType == CityEntityType.MANUFACTURE || configType == CityEntityType.ARMORY;

    /// <summary>
    /// The item is looked up by the upper-case name of the resource type. Spells are excluded even
    /// where they belong to the inventory set.
    /// </summary>
    public IItemConfig? GetProducedItemConfig(IEntityProduct entityProduct) =>
        KindOf(entityProduct) is { } kind && resources.IsResourceInResourceSet(kind, ResourceSetId.INVENTORY) &&
        !resources.IsResourceInResourceSet(kind, ResourceSetId.SPELLS)
            ? items.GetItemConfig(kind.GetName().ToUpperInvariant())
            : null;

    /// <summary>
    /// Products without an item config, spells among them, count as basic.
    /// </summary>
    public Rarity GetProductRarity(IEntityProduct entityProduct) => GetProducedItemConfig(entityProduct)?.Rarity ?? Rarity.Basic;

    public List<IEntityProduct> GetCityEntityProducts(ICityEntityConfig? config)
    {
        // The pattern needs a config, a reference product and its revenue. If one of them is
        // missing, there is nothing to show.
        if (config?.Production is not { ReferenceProduct: { RevenueResource: { } revenue } reference } production)
            return [];
        var isMulti = IsAutomaticMultiProduction(production);
        // The simple case: a building that is not expiring and has neither automatic
        // multi-production nor mixed resources is represented by its reference product, or by
        // nothing if that yields 0.
        if (config.Type != CityEntityType.EXPIRING && !isMulti && !IsProducingMixedResources(production))
            return revenue.Value == 0 ? [] : [reference];

        List<IEntityProduct> shown = [];
        // Drops products with an amount of 0. A product without revenue passes, because null is
        // not equal to 0; it also matches no rival below and so gets its own entry.
        foreach (var product in production.Products.Where(product => product.RevenueResource?.Value != 0))
        {
            // Looks for a listed product of the same kind, since only one may stay. In a
            // multi-production, amounts of 10 and 15 with equal times merge into a clone with 25.
            // Otherwise the shorter time wins: 300 seconds replaces 900, and a product that is not
            // shorter is dropped.
            var rival = shown.Find(other => IsSameKind(other, product));
            if (rival is null)
                shown.Add(product);
            else if (isMulti && rival.ProductionTime == product.ProductionTime)
                Replace(rival, rival.GetManipulatedClone(rival.OptionId, rival.ProductionTime, rival.Revenue + product.Revenue));
            else if (product.ProductionTime < rival.ProductionTime)
                Replace(rival, product);
        }

        return shown;

        // The winner goes to the end, so the order can change: if A is replaced in the list A, B,
        // the result is B, A. The caller's loop runs over the production's products, so changing
        // `shown` here does not disturb it.
        void Replace(IEntityProduct rival, IEntityProduct winner)
        {
            shown.Remove(rival);
            shown.Add(winner);
        }
    }

    /// <summary>
    /// The first product is skipped by position before the filter runs, so it is left out even if
    /// it has no revenue itself.
    /// </summary>
    public IEnumerable<IEntityProduct> GetAdditionalMultiProductionProducts(ICityEntityProduction production) =>
        production.Products.Skip(1).Where(product => product.RevenueResource is not null);

    public List<IEntityProduct> GetProducts(ICityEntityConfig? cityEntityConfig)
    {
        if (cityEntityConfig is null)
        {
            // A missing config is reported but does not throw, and the caller gets an empty list.
            ErrorTracking.RecordException("CityEntityConfigNull", "Null given as CityEntityConfig");
            return [];
        }

        // Teaser products are grouped by level and are flattened here. Null means that none are
        // announced.
        var teased = configs.GetTeaserProducts(cityEntityConfig)?.SelectMany(level => level.Value) ?? [];
        // Among products with the same option id, the one teased at the higher level comes first.
        return cityEntityConfig.Production.Products.Concat(teased)
            .OrderBy(product => product.OptionId).ThenByDescending(product => product.TeasedAtLevel).ToList();
    }

    /// <summary>
    /// The key of a teaser group is its level. With A under 3 and B under 5, B gives 5. A product
    /// in no group gets the default entry, whose key is 0.
    /// </summary>
    public int GetUnlockLevelForProduct(ICityEntityConfig entityConfig, IEntityProduct entityProduct) =>
        configs.GetTeaserProducts(entityConfig)?.FirstOrDefault(level => level.Value.Contains(entityProduct)).Key ?? 0;

    // The list is reversed, so that `MinBy` returns the last of several equally close products.
    public List<IEntityProduct> GetReferenceProducts(IEnumerable<IEntityProduct> products) => products
        .Where(product => product.RevenueResource is not null)
        .GroupBy(
            KindOf, (_, alike) => alike.Reverse().MinBy(product => Math.Abs(product.ProductionTime - REFERENCE_PRODUCTION_TIME))!)
        .ToList();

    public List<IEntityProduct?> SyncSortingByType(
        IReadOnlyList<IEntityProduct> listToSync, IReadOnlyList<IEntityProduct> referenceList)
    {
        // Makes exactly one entry per reference product, so positions match the reference list. A
        // reference without a kind finds no partner and gives null.
        var lined =
            referenceList.Select(reference => listToSync.FirstOrDefault(product => IsSameKind(product, reference))).ToList();
        // Appends what was not matched, including further products of a kind already used.
        // Reference kinds A, B, C and a list of C, A, D give A, null, C, D.
        return [.. lined, .. listToSync.Except(lined)];
    }

    public IReadOnlyList<IRewardChance>? GetRandomProductionChances(ICityEntityConfig cityEntityConfig)
    {
        // Evolving buildings have separate rewards for each stage, so the stage becomes part of
        // the key: a building with id X at stage 2 is looked up as X::Stage_2.
        var subType = evolving.IsEvolvingBuilding(cityEntityConfig)
            ? $"{cityEntityConfig.Id}::Stage_{cityEntityConfig.EvolveStage}"
            : cityEntityConfig.Id;
        var reward = weightedRewards.GetRewardConfigByRewardSubType(subType);
        // A missing reward is reported, and the method then returns null, which callers must
        // handle.
        if (reward is null)
        {
            ErrorTracking.RecordException(
                "WeightedRewardNotFoundException", $"Unable to resolve weighted reward of type {subType}");
        }

        return reward?.RewardChances;
    }

    private static ResourceType? KindOf(IEntityProduct product) => product.RevenueResource?.Type;

    /// <summary>
    /// `OfType` removes the nulls of products without revenue.
    /// </summary>
    private static IEnumerable<ResourceType> KindsOf(ICityEntityProduction production) =>
        production.Products.Select(KindOf).OfType<ResourceType>();

    /// <summary>
    /// Two products without revenue are not of the same kind, because null does not match the
    /// pattern.
    /// </summary>
    private static bool IsSameKind(IEntityProduct first, IEntityProduct second) =>
        KindOf(first) is { } kind && kind == KindOf(second);

    /// <summary>
    /// Adds up the bonuses that a set building gives itself, as far as its adjacency count reaches
    /// them. Each bonus is rounded up before the sum: two factors of 0.25 on an amount of 10 give 3
    /// + 3 = 6, not 5.
    /// </summary>
    private int GetSetBuildingSelfProduction(int entityId, int regularAmount)
    {
        // An id that is not in the city gives no bonus.
        if (city.GetEntityById(entityId) is not { CityEntityConfig: var config } entity)
            return 0;
        return (sets.GetBuildingSet(config)?.GetSetBonuses(config) ?? [])
            .Where(bonus => bonus.Type == SetBonusType.SELF && bonus.RequiredAdjacencyCount <= entity.AdjacencyCount)
            .Sum(bonus => (int)MathF.Ceiling(bonus.Factor * regularAmount));
    }
}
