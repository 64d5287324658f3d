/*
 * Looks up a queue by an id that may be null, and lists the ids.
 */
namespace Tessary.Client.Game.Model.Production;

public interface IProductionQueueModelGetter
{
    IProductionQueue? GetQueue(string? queueId);
    IReadOnlyCollection<string> GetQueueIds();
}
