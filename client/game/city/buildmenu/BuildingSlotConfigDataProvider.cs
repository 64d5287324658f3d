using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Buildings.Requirements;
using Tessary.Client.Game.City.Grid;
using Tessary.Client.Game.City.Map;
using Tessary.Client.Game.Social.Players;

namespace Tessary.Client.Game.City.BuildMenu;

/// <summary>The cards of the build menu.</summary>
public interface IBuildingSlotConfigDataProvider
{
    List<BuildingSlotConfiguration> GetSlotConfigsForCategory(CityEntityCategory category);

    /// <summary>Returns all cards of the building's category. The list is empty if the building is unknown.</summary>
    List<BuildingSlotConfiguration> GetSlotConfigForCategoryFromBaseName(string? configBaseEntityName);
}

public sealed class BuildingSlotConfigDataProvider(
    IOwnPlayerModelDataProvider ownPlayer,
    IBuildingSlotConfigurationFactory cards,
    ICityResearchDataProvider research,
    ICityEntityConfigsModelDataProvider configs,
    ICityModelDataProvider city) : IBuildingSlotConfigDataProvider
{
    private const int NUMBER_OF_PRELOADED_IMAGES = 4;

    public List<BuildingSlotConfiguration> GetSlotConfigsForCategory(CityEntityCategory category)
    {
        if (category == CityEntityCategory.Expansions)
            return cards.CreateExpansionSlotConfigurations(GridPosition.UnsetPosition);
        List<BuildingSlotConfiguration> slots = [];
        foreach (var config in GetSortedCityEntityConfigs(category))
        {
            slots.Add(cards.CreateConfigurationFor(config));
            if (slots.Count <= NUMBER_OF_PRELOADED_IMAGES)
                cards.PreloadImage(slots[^1], config);
        }

        return slots;
    }

    public List<BuildingSlotConfiguration> GetSlotConfigForCategoryFromBaseName(string? configBaseEntityName) =>
        configs.GetCityEntityConfigForEntityBaseName(configBaseEntityName)?.Category is { } category
            ? GetSlotConfigsForCategory(category)
            : [];

    private static bool IsPremiumResidentialOrWorkshop(ICityEntityConfig config) =>
        config.Type == CityEntityType.PREMIUM_RESIDENTIAL || config.Type == CityEntityType.PREMIUM_WORKSHOP;

    // Premium residences and workshops are offered at the highest researched level, and all other buildings at level 1.
    private IEnumerable<ICityEntityConfig> GetSortedCityEntityConfigs(CityEntityCategory category) =>
        from config in configs.GetCityEntitiesForCategory(category)
        where config.Race?.IsMainRace() != true || config.Race == ownPlayer.Race
        where IsPremiumResidentialOrWorkshop(config) ? config == GetHighestResearchedLevel(config.Type) : config.Level <= 1
        orderby ShouldAppendWhenMaximumReached(config), config.DisplayOrder
        select config;

    private ICityEntityConfig? GetHighestResearchedLevel(CityEntityType type) => configs.GetCityEntitiesForType(type)
        .Where(config => config.Race == ownPlayer.Race && research.IsEntityResearched(config)).MaxBy(config => config.Level);

    private bool ShouldAppendWhenMaximumReached(ICityEntityConfig config) =>
        (config.Type == CityEntityType.TRADER || config.Type == CityEntityType.ACADEMY) &&
        city.IsMaximumAmountReachedForEntityConfig(config, city.GetEntityAmount(config));
}
