using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Buildings.Population;
using Tessary.Client.Game.Buildings.Requirements;
using Tessary.Client.Game.City.Map;
using Tessary.Client.Game.Resources;
using Tessary.Client.Game.Shop.Premium;

namespace Tessary.Client.Game.City.BuildMenu;

public sealed class BuildingSlotConfigurationDataFactory(
    IResourceModelDataProvider resources,
    ICityModelDataProvider city,
    ICityEntityConfigsModelDataProvider configs,
    ICityResearchDataProvider research,
    ICityEntityRequirementsDataProvider requirements,
    IGoodsPremiumCostCalculator premiumCosts,
    IWorkersDataProvider workers,
    ICultureModelDataProvider culture)
{
    public BuildingSlotConfigurationData CreateConfig(ICityEntityConfig config)
    {
        var count = city.GetEntityAmount(config);
        return CheckRequirements(config) with
        {
            CurrentBuildingCount = count,
            HasMaximumBuildAmount = city.HasBuildingCap(config),
            CanOnlyBeBuiltOnceAndHasBuilt = city.IsMaximumAmountReachedForEntityConfig(config, count),
        };
    }

    /// <summary>If the wonder already stands in the city, checks the requirements of its next level.</summary>
    public BuildingSlotConfigurationData CreateConfigForAncientWonder(ICityEntityConfig config) =>
        city.GetEntityByBaseName(config.BaseEntityName)?.CityEntityConfig is { } built
            ? CheckRequirements(configs.GetCityEntityForNextLevel(built) ?? built) with
            {
                CurrentBuildingCount = 1,
                HasMaximumBuildAmount = true,
                CanOnlyBeBuiltOnceAndHasBuilt = true,
            }
            : CheckRequirements(config);

    private BuildingSlotConfigurationData CheckRequirements(ICityEntityConfig config)
    {
        var needs = config.Requirements;
        var hasEnough = needs.Costs.HasResource(ResourceType.PREMIUM) || resources.HasEnoughResourcesFor(needs.Costs);
        var canBuyTheRest = !hasEnough && config.Type != CityEntityType.STREET
            && resources.GetMissingResourcesFor(needs.Costs).All(IsGoodForSale);
        return new BuildingSlotConfigurationData
        {
            IsResearched = research.IsEntityResearched(config),
            HasEnoughResources = hasEnough,
            PremiumCostToAcquireMissingResources =
                canBuyTheRest ? premiumCosts.GetPremiumForMissingResourcesWithoutCoinsOrResources(config) : 0,
            HasEnoughWorkers = workers.GetFreeWorkers() >= needs.Workers,
            HasEnoughPopulation = requirements.HasEnoughPopulation(needs),
            HasEnoughCulture = culture.HasEnoughCulture(needs.Culture.Value),
            CanSatisfyRequirements = resources.HasEnoughResourcesFor(needs.ProvisionResources),
        };
    }

    private bool IsGoodForSale(Resource missing) =>
        !resources.IsResourceInResourceSet(missing.Type, ResourceSetId.MONEY_SUPPLIES)
        && resources.IsResourceInResourceSet(missing.Type, ResourceSetId.PREMIUM_PURCHASABLE_GOODS);
}
