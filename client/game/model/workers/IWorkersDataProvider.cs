/*
 * Tells how many workers are free; CityQueriesConfiguration binds WorkersDataProvider to it.
 */
namespace Tessary.Client.Game.Model.Workers;

public interface IWorkersDataProvider
{
    int GetFreeWorkers();
}
