using Tessary.Client.Game.Research.Features;
using Tessary.Client.Game.Resources;
using Tessary.Client.Game.Social.Players;

namespace Tessary.Client.Game.Buildings.Wonders;

public sealed class AncientWondersDataProvider(
    IAncientWondersModelGetter model, ICityEntitiesModelDataProvider city, ICityEntityConfigsModelDataProvider configs,
    IOwnPlayerModelDataProvider player, IFeatureModelDataProvider features, IResourceModelDataProvider resources)
    : IAncientWondersDataProvider
{
    public IPhase? GetPhase(string baseName) => model.GetPhase(baseName);

    public List<ICityEntityConfig> GetAncientWonders() =>
    [
        .. from config in configs.GetCityEntitiesForCategory(CityEntityCategory.AncientWonders)
           where config.Race?.IsMainRace() != true || config.Race == player.Race
           orderby config.DisplayOrder
           select GetExistingAncientWonder(config)?.CityEntityConfig ?? config,
    ];

    public IResearchPhase? GetResearchPhase(string? entityBaseName)
    {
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

    public ICityEntity? GetExistingAncientWonder(ICityEntityConfig config) =>
        city.CityEntities.FirstOrDefault(entity => entity.CityEntityConfig.BaseEntityName == config.BaseEntityName);

    public ICityEntityConfig? GetAncientWonderByBaseName(string baseName) => configs
        .GetCityEntitiesForCategory(CityEntityCategory.AncientWonders).Find(config => config.BaseEntityName == baseName);

    public ICityEntityConfig? GetAncientWonderAtLevel(ICityEntityConfig config, int level) =>
        config.Type == CityEntityType.ANCIENT_WONDER ? configs.GetCityEntityByLevel(config, level) : null;

    public bool HasAnyFavouriteAncientWonders() =>
        GetAncientWonders().Exists(config => GetPhase(config.BaseEntityName)?.IsFavourite == true);
}
