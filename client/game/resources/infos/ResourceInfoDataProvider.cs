/*
 * Gathers the data behind the rows that windows show for buildings and resources, and leaves their
 * creation to the factory. The benefit methods join NonProductionBenefits with Products, differing
 * only in how repeated products are treated. The building set methods differ in where the base
 * revenue comes from and meet in SetBonuses. Null collections and buildings without a matching
 * product lead to empty lists, so callers need no null checks on lists.
 */
using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Buildings.Effects;
using Tessary.Client.Game.Buildings.Entities;
using Tessary.Client.Game.Buildings.Population;
using Tessary.Client.Game.Buildings.Production;
using Tessary.Client.Game.Buildings.Requirements;
using Tessary.Client.Game.Buildings.Sets;
using Tessary.Client.Game.Buildings.Wonders;
using Tessary.Client.Game.City.Map;
using Tessary.Client.Game.City.Streets;
using Tessary.Client.Game.Resources.Provisions;
using Tessary.Client.Game.Rewards;

namespace Tessary.Client.Game.Resources.Infos;

public sealed partial class ResourceInfoDataProvider(
    IResourceInfoFactory factory,
    IResourceModelDataProvider resources,
    IProvisionResourcesDataProvider provisions,
    IWorkersDataProvider workers,
    IConnectionStrategyConfigDataProvider connections,
    ICityResearchDataProvider research,
    IAncientWondersModelGetter wonders,
    ISetBuildingsDataProvider setBuildings,
    IEffectConfigModelDataProvider effectConfigs,
    Lazy<ICityModelDataProvider> city,
    Lazy<IProductionDataProvider> production) : IResourceInfoDataProvider
{
    public IResourceInfo GetResourceInfoWithAvailability(Resource resource) =>
        factory.CreateResourceInfoForResourceWithAvailability(resource);

    public List<IResourceInfo> GetResourceInfosWithAvailability(ResourceCollection? amounts) =>
        amounts is null ? [] : factory.CreateResourceInfoFromResourceCollectionWithAvailability(amounts);

    public List<IResourceInfo> GetResourceInfos(ResourceCollection? amounts, Color? color = null) =>
        amounts is null ? [] : factory.CreateResourceInfoListForResources(amounts, color);

    /// <summary>
    /// OfType skips null entries as well as other kinds of reward, and a null sequence gives an
    /// empty list.
    /// </summary>
    public List<IResourceInfo> GetResourceInfoFromRewards(IEnumerable<IReward>? rewards) =>
        factory.CreateResourceInfoListForResources(
            rewards?.OfType<ReceiveResourceReward>().Select(reward => reward.Resource) ?? []);

    public IResourceInfo GetResourceInfoForType(ResourceType type) =>
        factory.CreateResourceInfoForResource(resources.GetCurrentResource(type));

    public IResourceConfiguration? GetResourceConfiguration(ResourceType type) => resources.GetResourceConfiguration(type);

    public List<IResourceInfo> GetBenefits(ICityEntityConfig config) =>
        [.. NonProductionBenefits(config), .. Products(config, eachKindOnce: false)];

    public List<IResourceInfo> GetBenefitsWithoutDuplicateProductions(ICityEntityConfig config) =>
        [.. NonProductionBenefits(config), .. Products(config, eachKindOnce: true)];

    /// <summary>
    /// Takes the revenue from the configured reference product, as there is no placed building to
    /// ask.
    /// </summary>
    public List<IResourceInfo> GetResourceInfoForBuildingSet(ICityEntityConfig config, int adjacencyBonus) =>
        SetBonuses(config, config.Production.ReferenceProduct?.RevenueResource, adjacencyBonus);

    /// <summary>
    /// Takes the revenue from the building itself, which may differ from the reference product of
    /// its config.
    /// </summary>
    public List<IResourceInfo> GetResourceInfoForBuildingSet(ICityEntity entity, int adjacencyBonus) =>
        SetBonuses(entity.CityEntityConfig, entity.GetRevenueResource(), adjacencyBonus);

    /// <summary>
    /// The bonus rows are worked out from a base production, so without a revenue there is nothing
    /// to list. A building outside any set passes null bonuses on to the factory.
    /// </summary>
    private List<IResourceInfo> SetBonuses(ICityEntityConfig config, Resource? revenue, int adjacencyBonus) => revenue is null
        ? []
        : factory.GetResourceInfoForBuildingSet(
            setBuildings.GetBuildingSet(config)?.GetSetBonuses(config), revenue, adjacencyBonus);

    /// <summary>
    /// The order of the yields is the order on screen: provisions, prestige bonus, ranking points
    /// and, for expansions only, the size of the land.
    /// </summary>
    private IEnumerable<IResourceInfo> NonProductionBenefits(ICityEntityConfig config)
    {
        foreach (var provided in config.Provisions.Resources)
            yield return factory.CreateResourceInfoForResource(provided);
        var prestige = EffectActionName.AVAILABLE_PRESTIGE_BONUS;
        // The effect value is a fraction that is shown as a whole percentage, rounded up: 0.123
        // becomes 12.3 and then 13. Buildings without this effect get no row.
        if (effectConfigs.GetEffectConfigByConfigBaseName(config.BaseEntityName, prestige) is { } bonus)
        {
            // Rounds to three decimals first. As a float, 0.15 is slightly more than 15%, and would become 16%.
            var percent = (int)Math.Ceiling(Math.Round(bonus.GetOriginalValue(config.Level) * 100d, 3));
            yield return factory.CreateResourceInfoForResourcePercentage(new Resource(ResourceType.PRESTIGE, percent));
        }

        if (config.RankingPoints != 0)
            yield return factory.CreateResourceInfoForResourceTypeAndValue(ResourceType.RANKING_POINTS, config.RankingPoints);
        // For an expansion the area is what the player gains, so it is listed as a benefit. It
        // uses the default of Footprint, which marks the space as available.
        if (config.Category == CityEntityCategory.Expansions)
            yield return Footprint(config);
    }

    /// <summary>
    /// Chooses between three displays: a production rate for a single kind of product, one summary
    /// row for units, and a row per product or per resource type for mixed production.
    /// </summary>
    private IEnumerable<IResourceInfo> Products(ICityEntityConfig config, bool eachKindOnce)
    {
        if (config.Production.HasPolicy(ProductionPolicy.NONE))
            return [];
        if (!production.Value.IsProducingMixedResources(config))
        {
            // Both a reference product and its revenue resource are needed; without either there
            // is no rate to show.
            if (config.Production.ReferenceProduct is not { RevenueResource: { } revenue, ProductionTime: var time })
                return [];
            // The text is formatted from the revenue together with the production time, so it is
            // passed as finished text instead of an amount.
            var rate = ProductionHelper.GetFormattedProductionValue(revenue.Value, time, config);
            return [factory.CreateSimpleResourceInfoForResource(revenue.Type, rate)];
        }

        var products = config.Production.Products;
        // One product from the units set is enough to treat the building as a training building,
        // and all its products then go into a single row.
        if (resources.IsAnyProductResourceInSet(products, ResourceSetId.UNITS))
            return [factory.CreateResourceInfoForUnits(products)];
        // OfType drops products that have no revenue resource.
        var revenues = products.Select(product => product.RevenueResource).OfType<Resource>();
        // For products of 10 wood, 50 wood and 20 stone, the first branch gives two rows with
        // empty text, one for wood and one for stone. The second gives three rows with their
        // amounts.
        return eachKindOnce
            ? revenues.Select(revenue => revenue.Type).Distinct()
                .Select(type => factory.CreateSimpleResourceInfoForResource(type, ""))
            : factory.CreateResourceInfoListForResources(revenues);
    }
}
