/*
 * Answers questions about ancient wonders by combining the phases in the model, the configs, the
 * buildings in the city and the player's race and resources. It keeps no state, so each call
 * reflects the current data. Configs, buildings and phases are matched by base name, which is the
 * same at each level of a wonder.
 */
using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Buildings.Entities;
using Tessary.Client.Game.Research.Features;
using Tessary.Client.Game.Resources;
using Tessary.Client.Game.Social.Players;

namespace Tessary.Client.Game.Buildings.Wonders;

/// <summary>Provides the ancient wonders that the player has or can get.</summary>
public interface IAncientWondersDataProvider : IAncientWondersModelGetter
{
    /// <summary>Sorted like the build menu. A wonder that stands in the city is listed at its present level.</summary>
    List<ICityEntityConfig> GetAncientWonders();

    /// <summary>The wonder's research phase. If the wonder is not in research, records an error and returns null.</summary>
    IResearchPhase? GetResearchPhase(string? entityBaseName);

    /// <summary>
    /// Takes the smaller of the points held and the points missing: 40 held and 25 missing gives
    /// 25. A null phase counts as 0 missing.
    /// </summary>
    int CalculateMaxKpToInvest(IResearchPhase? phase);

    bool IsFeatureUnlocked();

    bool ShouldShowAncientWonderHelp();

    bool HasAncientWonder(ICityEntityConfig config);

    /// <summary>Returns the wonder as it stands in the player's city, at any level. Null if it is not built.</summary>
    ICityEntity? GetExistingAncientWonder(ICityEntityConfig config);

    ICityEntityConfig? GetAncientWonderByBaseName(string baseName);

    /// <summary>
    /// Returns null if the config is not that of an ancient wonder.
    /// </summary>
    ICityEntityConfig? GetAncientWonderAtLevel(ICityEntityConfig config, int level);

    bool HasAnyFavouriteAncientWonders();
}

public sealed class AncientWondersDataProvider(
    IAncientWondersModelGetter model, ICityEntitiesModelDataProvider city, ICityEntityConfigsModelDataProvider configs,
    IOwnPlayerModelDataProvider player, IFeatureModelDataProvider features, IResourceModelDataProvider resources)
    : IAncientWondersDataProvider
{
    public IPhase? GetPhase(string baseName) => model.GetPhase(baseName);

    /// <summary>
    /// Wonders with no race or with a race that is not a main one are kept for everyone; those of a
    /// main race only if it is the player's own. Sorting uses the listed config's order, before the
    /// standing building's config replaces it.
    /// </summary>
    public List<ICityEntityConfig> GetAncientWonders() =>
    [
        .. from config in configs.GetCityEntitiesForCategory(CityEntityCategory.AncientWonders)
           where config.Race?.IsMainRace() != true || config.Race == player.Race
           orderby config.DisplayOrder
           select GetExistingAncientWonder(config)?.CityEntityConfig ?? config,
    ];

    public IResearchPhase? GetResearchPhase(string? entityBaseName)
    {
        // A wonder still in its runes phase fails this test just like one with no phase, so both
        // are recorded as errors. Callers that merely want to check should use GetPhase.
        if (entityBaseName is not null && GetPhase(entityBaseName) is IResearchPhase phase)
            return phase;
        ErrorTracking.RecordException(
            "AncientWonderIsNotInResearchPhase", $"Ancient wonder {entityBaseName ?? "NULL"} is not in research phase.");
        return null;
    }

    public int CalculateMaxKpToInvest(IResearchPhase? phase) =>
        Math.Min(resources.GetResourceByType(ResourceType.KNOWLEDGE_POINTS), phase?.MissingKnowledgePoints ?? 0);

    public bool IsFeatureUnlocked() => features.IsFeatureUnlocked(FeatureId.ANCIENT_WONDERS);

    public bool ShouldShowAncientWonderHelp() => IsFeatureUnlocked();

    public bool HasAncientWonder(ICityEntityConfig config) => GetExistingAncientWonder(config) is not null;

    /// <summary>
    /// Searches the whole city and compares base names only, so the level of the config passed in
    /// does not matter. GetAncientWonders repeats this search for each wonder it lists.
    /// </summary>
    public ICityEntity? GetExistingAncientWonder(ICityEntityConfig config) =>
        city.CityEntities.FirstOrDefault(entity => entity.CityEntityConfig.BaseEntityName == config.BaseEntityName);

    public ICityEntityConfig? GetAncientWonderByBaseName(string baseName) => configs
        .GetCityEntitiesForCategory(CityEntityCategory.AncientWonders).Find(config => config.BaseEntityName == baseName);

    public ICityEntityConfig? GetAncientWonderAtLevel(ICityEntityConfig config, int level) =>
        config.Type == CityEntityType.ANCIENT_WONDER ? configs.GetCityEntityByLevel(config, level) : null;

    /// <summary>
    /// Only wonders listed by GetAncientWonders count, so one of another main race is left out even
    /// if its phase is marked. A wonder without a phase counts as not a favourite.
    /// </summary>
    public bool HasAnyFavouriteAncientWonders() =>
        GetAncientWonders().Exists(config => GetPhase(config.BaseEntityName)?.IsFavourite == true);
}
