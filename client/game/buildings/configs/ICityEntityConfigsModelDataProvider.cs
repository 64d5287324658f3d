namespace Tessary.Client.Game.Buildings.Configs;

/// <summary>Finds configurations and steps between levels. An evolving building keeps its stage from level to level.</summary>
public interface ICityEntityConfigsModelDataProvider
{
    bool AreCityEntityConfigsLoaded();

    /// <summary>Level 1 of the building, whatever the case of the name.</summary>
    ICityEntityConfig? GetCityEntityConfigForEntityBaseName(string? entityBaseName);

    /// <summary>The level of the player's chapter; none for a building that does not evolve.</summary>
    ICityEntityConfig? GetEvolvingBuildingConfigByBaseName(string? baseName);

    ICityEntityConfig? GetCityEntityConfigForEntityId(string? entityId, int evolveStage = 1);

    IReadOnlyCollection<ICityEntityConfig> GetAllCityEntitiesConfigs();

    /// <summary>A new list.</summary>
    List<ICityEntityConfig> GetCityEntitiesForCategory(CityEntityCategory category);

    IReadOnlyList<ICityEntityConfig> GetCityEntitiesForType(CityEntityType type);

    /// <summary>All levels of the building.</summary>
    List<ICityEntityConfig> GetEntityConfigsForBaseName(string? configBaseEntityName);

    ICityEntityConfig? GetCityEntityByLevel(ICityEntityConfig? config, int level);

    ICityEntityConfig? GetCityEntityForNextLevel(ICityEntityConfig? config);

    ICityEntityConfig? GetCityEntityForPreviousLevel(ICityEntityConfig? config);

    bool IsMaxLevel(ICityEntityConfig? cityEntityConfig);

    ICityEntityConfig? GetEntityConfigsByTypeAndLevel(CityEntityType type, int level);

    /// <summary>That level of every building of the type, once for each level that the building has.</summary>
    List<ICityEntityConfig> GetCityEntityConfigsByTypeAndLevel(CityEntityType type, int level);

    /// <summary>Level 1 decides for all levels.</summary>
    bool IsEntityInCategory(CityEntityCategory category, ICityEntityConfig? config);

    /// <summary>The teased products of the higher levels, by level; none if there are none.</summary>
    Dictionary<int, List<IEntityProduct>>? GetTeaserProducts(ICityEntityConfig cityEntityConfig);
}
