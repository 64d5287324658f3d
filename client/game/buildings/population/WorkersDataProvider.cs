using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Buildings.Entities;

namespace Tessary.Client.Game.Buildings.Population;

/// <summary>The city's builders: one for each finished level of its workers' hut.</summary>
public interface IWorkersDataProvider
{
    ICityEntity? GetWorkersHut();
    int GetCurrentlyBusyWorkers();
    int GetMaxWorkers();

    /// <summary>Negative if the buildings under construction need more builders than the city has.</summary>
    int GetFreeWorkers();

    /// <summary>A new list of what is being built or upgraded, the soonest finished first.</summary>
    List<ICityEntity> GetBuildingQueue();

    /// <summary>False without a hut.</summary>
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
