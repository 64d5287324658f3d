using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.City.Grid;

namespace Tessary.Client.Game.Buildings.Entities;

/// <summary>
/// Looks up entities of the player's city. Each method that returns a list creates a new list, which the caller may change.
/// </summary>
public interface ICityEntitiesModelDataProvider
{
    /// <summary>The list of the model, not a copy. Copy the list before a loop that adds or removes entities.</summary>
    IReadOnlyList<ICityEntity> CityEntities { get; }

    bool HasCityEntity(ICityEntity entity);

    ICityEntity? GetEntityForId(int cityEntityId);

    ICityEntity? GetEntityAtGridPosition(GridPosition position);

    List<ICityEntity> GetEntitiesForType(CityEntityType type);

    List<ICityEntity> GetCityEntitiesForBaseName(string? baseName);

    List<ICityEntity> GetEntitiesForConfigIds(IEnumerable<string> cityEntityConfigIds);

    List<ICityEntity> GetEntitiesForQueueId(string? queueId);

    /// <summary>If the city has two identical buildings, their configuration is returned twice.</summary>
    List<ICityEntityConfig> GetEntityConfigsForBaseName(string? id);

    /// <summary>If the city has two identical buildings, their configuration is returned twice.</summary>
    List<ICityEntityConfig> GetEntityConfigsForType(CityEntityType type);

    /// <summary>Finds the level of the first building of this type. The level is -1 if there is no such building.</summary>
    /// <param name="minimumBuildingsInCity">Pass 1 to report an error if there is no such building.</param>
    bool TryGetBuildingsOfLevel(out int level, CityEntityType type, int minimumBuildingsInCity);

    /// <summary>
    /// All entities with the same base name, whatever their level. Ordinary and premium workshops count as the same.
    /// </summary>
    List<ICityEntity> GetBuildingsOfSameType(ICityEntityConfig cityEntityConfig);

    List<ICityEntity> GetBuildingsOfSameTypeAndLevel(ICityEntityConfig cityEntityConfig, int level);

    /// <summary>Returns only the buildings that are ready for the player to start a production.</summary>
    List<ICityEntity> GetIdleAndConnectedEntities(IEnumerable<ICityEntity> buildingSwitchOrder);

    bool IsAtLeastOneOtherIdleCityEntityLeft(ICityEntity cityEntity, IEnumerable<ICityEntity> buildingSwitchOrder);

    /// <summary>Returns the idle and connected buildings that have the same type and active level as the given entity.</summary>
    List<ICityEntity> GetBuildingsAvailableForUnifiedProduction(ICityEntity cityEntity);

    List<ICityEntity> GetIdleAndConnectedWorkshops();

    int GetNumberOfIdleAndConnectedWorkshops();

    bool CanUnifyProductions();
}

public sealed class CityEntitiesModelDataProvider(ICityEntitiesModel model) : ICityEntitiesModelDataProvider
{
    public IReadOnlyList<ICityEntity> CityEntities => model.CityEntities;

    public bool HasCityEntity(ICityEntity entity) => CityEntities.Contains(entity);

    public ICityEntity? GetEntityForId(int cityEntityId) => CityEntities.FirstOrDefault(entity => entity.Id == cityEntityId);

    // Called in every frame while the player drags a building. So this method allocates no memory.
    public ICityEntity? GetEntityAtGridPosition(GridPosition position)
    {
        var entities = CityEntities;
        for (var i = 0; i < entities.Count; i++)
        {
            if (entities[i].IsPositionInEntityArea(position))
                return entities[i];
        }

        return null;
    }

    public List<ICityEntity> GetEntitiesForType(CityEntityType type) => [.. CityEntities.Where(entity => entity.Type == type)];

    public List<ICityEntity> GetCityEntitiesForBaseName(string? baseName) =>
        [.. CityEntities.Where(entity => entity.CityEntityConfig.BaseEntityName == baseName)];

    public List<ICityEntity> GetEntitiesForConfigIds(IEnumerable<string> cityEntityConfigIds) =>
        [.. CityEntities.Where(entity => cityEntityConfigIds.Contains(entity.ConfigId))];

    public List<ICityEntity> GetEntitiesForQueueId(string? queueId) => string.IsNullOrEmpty(queueId)
        ? []
        : [.. CityEntities.Where(entity => entity.IsQueuedProducer() && entity.CityEntityConfig.Production.QueueId == queueId)];

    public List<ICityEntityConfig> GetEntityConfigsForBaseName(string? id) =>
        GetCityEntitiesForBaseName(id).ConvertAll(entity => entity.CityEntityConfig);

    public List<ICityEntityConfig> GetEntityConfigsForType(CityEntityType type) =>
        GetEntitiesForType(type).ConvertAll(entity => entity.CityEntityConfig);

    public bool TryGetBuildingsOfLevel(out int level, CityEntityType type, int minimumBuildingsInCity)
    {
        var building = CityEntities.FirstOrDefault(entity => entity.Type == type);
        level = building?.ActiveLevel() ?? -1;
        if (building is null && minimumBuildingsInCity > 0)
            ErrorTracking.RecordException("ExpectingNonexistantBuilding", $"No {type} in city!");
        return building is not null;
    }

    public List<ICityEntity> GetBuildingsOfSameType(ICityEntityConfig cityEntityConfig) =>
        cityEntityConfig.Type.IsWorkshop ? GetWorkshops() : GetCityEntitiesForBaseName(cityEntityConfig.BaseEntityName);

    public List<ICityEntity> GetBuildingsOfSameTypeAndLevel(ICityEntityConfig cityEntityConfig, int level) =>
        GetBuildingsOfSameType(cityEntityConfig).FindAll(entity => entity.ActiveLevel() == level);

    public List<ICityEntity> GetIdleAndConnectedEntities(IEnumerable<ICityEntity> buildingSwitchOrder) =>
        [.. buildingSwitchOrder.Where(IsIdleAndConnected).Where(IsManualProducer)];

    public bool IsAtLeastOneOtherIdleCityEntityLeft(ICityEntity cityEntity, IEnumerable<ICityEntity> buildingSwitchOrder) =>
        GetIdleAndConnectedEntities(buildingSwitchOrder).Count > (cityEntity.IsProducing() ? 0 : 1);

    public List<ICityEntity> GetBuildingsAvailableForUnifiedProduction(ICityEntity cityEntity) =>
        GetBuildingsOfSameTypeAndLevel(cityEntity.CityEntityConfig, cityEntity.ActiveLevel()).FindAll(IsIdleAndConnected);

    public List<ICityEntity> GetIdleAndConnectedWorkshops() => GetIdleAndConnectedEntities(GetWorkshops());

    public int GetNumberOfIdleAndConnectedWorkshops() => GetIdleAndConnectedWorkshops().Count;

    public bool CanUnifyProductions() => GetNumberOfIdleAndConnectedWorkshops() > 1;

    private static bool IsIdleAndConnected(ICityEntity entity) => entity.State == CityEntityState.IDLE && entity.IsConnected;

    private static bool IsManualProducer(ICityEntity entity) =>
        entity.CityEntityConfig.Production.HasPolicy(ProductionPolicy.MANUAL);

    private List<ICityEntity> GetWorkshops() =>
        [.. GetEntitiesForType(CityEntityType.WORKSHOP), .. GetEntitiesForType(CityEntityType.PREMIUM_WORKSHOP)];
}
