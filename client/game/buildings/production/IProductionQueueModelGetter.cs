/*
 * Reads queues by id; an unknown id may give null.
 */
namespace Tessary.Client.Game.Buildings.Production;

public interface IProductionQueueModelGetter
{
    IProductionQueue? GetQueue(string? queueId);
    IReadOnlyCollection<string> GetQueueIds();
}
