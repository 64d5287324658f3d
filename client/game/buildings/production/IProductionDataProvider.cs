using Tessary.Client.Game.Inventory;
using Tessary.Client.Game.Resources;
using Tessary.Client.Game.Rewards;

namespace Tessary.Client.Game.Buildings.Production;

/// <summary>
/// What buildings produce, as windows and tooltips want to know it. A product's kind is that of its main resource.
/// </summary>
public interface IProductionDataProvider
{
    /// <summary>The product's amount with the entity's boosts.</summary>
    int GetTotalProductionAmount(IEntityProduct product, int entityId);

    int GetTotalProductionAmountIncludingSetBonuses(IEntityProduct product, int entityId);

    /// <summary>What collecting at the earliest moment brings.</summary>
    int GetEarlyCollectAmount(ICityEntity cityEntity);

    /// <summary>Both basic and sentient goods.</summary>
    bool IsProducingMixedGoodTypes(ICityEntityProduction production);

    bool IsProducingMixedResources(ICityEntityProduction production);

    bool IsProducingMixedResources(ICityEntityConfig entityConfig);

    bool IsProducingResourcesOfResourceSet(ICityEntityProduction production, ResourceSetId setId);

    bool IsAutomaticMultiProduction(ICityEntityProduction production);

    bool IsPremiumBuildingInConstruction(ICityEntity cityEntity);

    bool HasNextLevelDifferentProductionTimes(ICityEntityConfig config);

    bool CanStartUnifiedProductions(CityEntityType configType);

    /// <summary>None unless the product is an item of the inventory other than a spell.</summary>
    IItemConfig? GetProducedItemConfig(IEntityProduct entityProduct);

    Rarity GetProductRarity(IEntityProduct entityProduct);

    /// <summary>One product for each kind that the building yields.</summary>
    List<IEntityProduct> GetCityEntityProducts(ICityEntityConfig? config);

    /// <summary>The products after the main one.</summary>
    IEnumerable<IEntityProduct> GetAdditionalMultiProductionProducts(ICityEntityProduction production);

    /// <summary>This level's products and those teased for later ones, by option.</summary>
    List<IEntityProduct> GetProducts(ICityEntityConfig? cityEntityConfig);

    /// <summary>0 for a product that is not teased.</summary>
    int GetUnlockLevelForProduct(ICityEntityConfig entityConfig, IEntityProduct entityProduct);

    /// <summary>Of each kind, the product whose time is nearest to three minutes.</summary>
    List<IEntityProduct> GetReferenceProducts(IEnumerable<IEntityProduct> products);

    /// <summary>Lines the products up with the reference list, leaving a gap where a kind is missing; the rest follow.</summary>
    List<IEntityProduct?> SyncSortingByType(
        IReadOnlyList<IEntityProduct> listToSync, IReadOnlyList<IEntityProduct> referenceList);

    IReadOnlyList<IRewardChance>? GetRandomProductionChances(ICityEntityConfig cityEntityConfig);
}
