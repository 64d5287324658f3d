namespace Tessary.Client.Game.Buildings.Entities;

public sealed class CityEntitiesModelDataProvider(ICityEntitiesModel model) : ICityEntitiesModelDataProvider
{
    public IReadOnlyList<ICityEntity> CityEntities => model.CityEntities;

    public bool HasCityEntity(ICityEntity entity) => CityEntities.Contains(entity);

    public ICityEntity? GetEntityForId(int cityEntityId) => CityEntities.FirstOrDefault(entity => entity.Id == cityEntityId);

    // Asked in every frame of a drag, so it allocates nothing.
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
