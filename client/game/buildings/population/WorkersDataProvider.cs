namespace Tessary.Client.Game.Buildings.Population;

public sealed class WorkersDataProvider(ICityEntitiesModelDataProvider entities, ICityEntityConfigsModelDataProvider configs)
    : IWorkersDataProvider
{
    public ICityEntity? GetWorkersHut() => entities.CityEntities.FirstOrDefault(e => e.Type == CityEntityType.WORKER_HUT);

    public int GetCurrentlyBusyWorkers() => entities.CityEntities.Sum(entity => entity.CurrentWorkingWorkers);

    public int GetMaxWorkers() => GetWorkersHut()?.ActiveLevel() ?? 0;

    public int GetFreeWorkers() => GetMaxWorkers() - GetCurrentlyBusyWorkers();

    public List<ICityEntity> GetBuildingQueue() =>
    [
        .. entities.CityEntities
            .Where(entity => entity.IsInConstructionOrUpgrading())
            .OrderBy(entity => entity.GetRemainingConstructionTimeInSeconds()),
    ];

    public bool IsMaxWorkerUpgradeReached() => GetWorkersHut() is { } hut && configs.IsMaxLevel(hut.CityEntityConfig);
}
