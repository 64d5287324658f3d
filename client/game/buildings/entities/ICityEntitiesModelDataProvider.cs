namespace Tessary.Client.Game.Buildings.Entities;

/// <summary>Questions about the entities of the own city. Every list is new and the caller's to change.</summary>
public interface ICityEntitiesModelDataProvider
{
    /// <summary>The model's own collection: copy it before doing anything that adds or removes entities.</summary>
    IReadOnlyList<ICityEntity> CityEntities { get; }

    bool HasCityEntity(ICityEntity entity);

    ICityEntity? GetEntityForId(int cityEntityId);

    ICityEntity? GetEntityAtGridPosition(GridPosition position);

    List<ICityEntity> GetEntitiesForType(CityEntityType type);

    List<ICityEntity> GetCityEntitiesForBaseName(string? baseName);

    List<ICityEntity> GetEntitiesForConfigIds(IEnumerable<string> cityEntityConfigIds);

    List<ICityEntity> GetEntitiesForQueueId(string? queueId);

    /// <summary>One configuration per entity.</summary>
    List<ICityEntityConfig> GetEntityConfigsForBaseName(string? id);

    /// <summary>One configuration per entity.</summary>
    List<ICityEntityConfig> GetEntityConfigsForType(CityEntityType type);

    /// <summary>
    /// The active level of the first entity of the type, or -1. A miss is reported if the city should have one.
    /// </summary>
    bool TryGetBuildingsOfLevel(out int level, CityEntityType type, int minimumBuildingsInCity);

    /// <summary>All levels of that building; for a workshop, the ordinary ones and then the premium ones.</summary>
    List<ICityEntity> GetBuildingsOfSameType(ICityEntityConfig cityEntityConfig);

    List<ICityEntity> GetBuildingsOfSameTypeAndLevel(ICityEntityConfig cityEntityConfig, int level);

    /// <summary>Those of the list in which the player could start a production now.</summary>
    List<ICityEntity> GetIdleAndConnectedEntities(IEnumerable<ICityEntity> buildingSwitchOrder);

    bool IsAtLeastOneOtherIdleCityEntityLeft(ICityEntity cityEntity, IEnumerable<ICityEntity> buildingSwitchOrder);

    /// <summary>The idle and connected buildings of the entity's kind and active level.</summary>
    List<ICityEntity> GetBuildingsAvailableForUnifiedProduction(ICityEntity cityEntity);

    List<ICityEntity> GetIdleAndConnectedWorkshops();

    int GetNumberOfIdleAndConnectedWorkshops();

    bool CanUnifyProductions();
}
