using Tessary.Client.Game.Buildings.Evolving;
using Tessary.Client.Game.Social.Players;

namespace Tessary.Client.Game.Buildings.Configs;

/// <summary>Looks up the configurations of buildings.</summary>
public interface ICityEntityConfigsModelDataProvider
{
    bool AreCityEntityConfigsLoaded();

    /// <summary>Returns level 1 of the building with this name. Upper and lower case make no difference.</summary>
    ICityEntityConfig? GetCityEntityConfigForEntityBaseName(string? entityBaseName);

    /// <summary>The configuration of an evolving building for the player's chapter. Null for other buildings.</summary>
    ICityEntityConfig? GetEvolvingBuildingConfigByBaseName(string? baseName);

    ICityEntityConfig? GetCityEntityConfigForEntityId(string? entityId, int evolveStage = 1);

    IReadOnlyCollection<ICityEntityConfig> GetAllCityEntitiesConfigs();

    /// <summary>Returns a new list, which the caller may change.</summary>
    List<ICityEntityConfig> GetCityEntitiesForCategory(CityEntityCategory category);

    IReadOnlyList<ICityEntityConfig> GetCityEntitiesForType(CityEntityType type);

    /// <summary>All levels of the building.</summary>
    List<ICityEntityConfig> GetEntityConfigsForBaseName(string? configBaseEntityName);

    ICityEntityConfig? GetCityEntityByLevel(ICityEntityConfig? config, int level);

    ICityEntityConfig? GetCityEntityForNextLevel(ICityEntityConfig? config);

    ICityEntityConfig? GetCityEntityForPreviousLevel(ICityEntityConfig? config);

    bool IsMaxLevel(ICityEntityConfig? cityEntityConfig);

    /// <summary>
    /// Returns the first building of the type at the given level, or null if there is none. Buildings of the player's own
    /// people come first.
    /// </summary>
    ICityEntityConfig? GetEntityConfigsByTypeAndLevel(CityEntityType type, int level);

    /// <summary>Returns all buildings of the type at the given level. The list contains duplicates.</summary>
    List<ICityEntityConfig> GetCityEntityConfigsByTypeAndLevel(CityEntityType type, int level);

    /// <summary>
    /// Whether the building is in the category. Checks the building's level 1, because all higher levels are in
    /// <see cref="CityEntityCategory.Non_Purchasable"/>.
    /// </summary>
    bool IsEntityInCategory(CityEntityCategory category, ICityEntityConfig? config);

    /// <summary>
    /// Returns the products that the building shows, but can only make at a higher level. The keys are these levels.
    /// </summary>
    Dictionary<int, List<IEntityProduct>>? GetTeaserProducts(ICityEntityConfig cityEntityConfig);
}

public sealed class CityEntityConfigsDataProvider(
    ICityEntityConfigsGetter model, IEvolvingBuildingsDataProvider evolving, IOwnPlayerModelDataProvider ownPlayer)
    : ICityEntityConfigsModelDataProvider
{
    public bool AreCityEntityConfigsLoaded() => model.AreConfigsLoaded();

    public ICityEntityConfig? GetCityEntityConfigForEntityBaseName(string? entityBaseName) => model.GetConfigsByLevel(1)
        .FirstOrDefault(config => string.Equals(config.BaseEntityName, entityBaseName, StringComparison.OrdinalIgnoreCase));

    public ICityEntityConfig? GetEvolvingBuildingConfigByBaseName(string? baseName) =>
        GetCityEntityConfigForEntityBaseName(baseName) is { } config && evolving.IsEvolvingBuilding(config)
            ? GetCityEntityByLevel(config, ownPlayer.TechnologySectionIndex)
            : null;

    public ICityEntityConfig? GetCityEntityConfigForEntityId(string? entityId, int evolveStage = 1) =>
        AtStage(model.GetConfigById(entityId), evolveStage);

    public IReadOnlyCollection<ICityEntityConfig> GetAllCityEntitiesConfigs() => model.GetAllConfigs();

    public List<ICityEntityConfig> GetCityEntitiesForCategory(CityEntityCategory category) =>
        model.GetConfigsForCategory(category);

    public IReadOnlyList<ICityEntityConfig> GetCityEntitiesForType(CityEntityType type) => model.GetConfigsForType(type);

    public List<ICityEntityConfig> GetEntityConfigsForBaseName(string? configBaseEntityName) =>
        [.. model.GetConfigLevelsByName(configBaseEntityName).Values];

    public ICityEntityConfig? GetCityEntityByLevel(ICityEntityConfig? config, int level) => config is null
        ? null
        : AtStage(model.GetConfigLevelsByName(config.BaseEntityName).GetValueOrDefault(level), config.EvolveStage);

    public ICityEntityConfig? GetCityEntityForNextLevel(ICityEntityConfig? config) =>
        config is null ? null : GetCityEntityByLevel(config, config.Level + 1);

    public ICityEntityConfig? GetCityEntityForPreviousLevel(ICityEntityConfig? config) =>
        config is { Level: > 1 } ? GetCityEntityByLevel(config, config.Level - 1) : null;

    public bool IsMaxLevel(ICityEntityConfig? cityEntityConfig) => GetCityEntityForNextLevel(cityEntityConfig) is null;

    public ICityEntityConfig? GetEntityConfigsByTypeAndLevel(CityEntityType type, int level)
    {
        var configs = GetCityEntityConfigsByTypeAndLevel(type, level);
        return configs.Find(config => config.Race == ownPlayer.Race) ?? configs.FirstOrDefault();
    }

    public List<ICityEntityConfig> GetCityEntityConfigsByTypeAndLevel(CityEntityType type, int level) =>
        [.. model.GetConfigsForType(type).Select(config => GetCityEntityByLevel(config, level)).OfType<ICityEntityConfig>()];

    public bool IsEntityInCategory(CityEntityCategory category, ICityEntityConfig? config) =>
        GetCityEntityByLevel(config, 1)?.Category == category;

    public Dictionary<int, List<IEntityProduct>>? GetTeaserProducts(ICityEntityConfig cityEntityConfig)
    {
        var ahead = model.GetTeaserProducts(cityEntityConfig.BaseEntityName)
            .Where(teasers => teasers.Key > cityEntityConfig.Level).ToDictionary();
        return ahead.Count > 0 ? ahead : null;
    }

    private ICityEntityConfig? AtStage(ICityEntityConfig? config, int stage) =>
        config is not null && evolving.IsEvolvingBuilding(config) ? evolving.GetCityEntityAtEvolveStage(config, stage) : config;
}
