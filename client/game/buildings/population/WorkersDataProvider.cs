using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Buildings.Entities;

namespace Tessary.Client.Game.Buildings.Population;

/// <summary>Provides the city's builders. There is one builder for each finished level of the workers' hut.</summary>
public interface IWorkersDataProvider
{
    ICityEntity? GetWorkersHut();
    int GetCurrentlyBusyWorkers();
    int GetMaxWorkers();

    /// <summary>Negative if the buildings under construction need more builders than the city has.</summary>
    int GetFreeWorkers();

    /// <summary>Returns the buildings that are being built or upgraded, sorted by the time left.</summary>
    List<ICityEntity> GetBuildingQueue();

    /// <summary>
    /// Whether the workers' hut has its highest level, or is being upgraded to it. False if the city has no workers' hut.
    /// </summary>
    bool IsMaxWorkerUpgradeReached();
}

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
