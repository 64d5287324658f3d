namespace Tessary.Client.Game.Buildings.Population;

/// <summary>The city's builders: one for each finished level of its workers' hut.</summary>
public interface IWorkersDataProvider
{
    ICityEntity? GetWorkersHut();
    int GetCurrentlyBusyWorkers();
    int GetMaxWorkers();

    /// <summary>May be negative.</summary>
    int GetFreeWorkers();

    /// <summary>A new list of what is being built or upgraded, the soonest finished first.</summary>
    List<ICityEntity> GetBuildingQueue();

    /// <summary>False without a hut.</summary>
    bool IsMaxWorkerUpgradeReached();
}
