/*
 * Keeps the production queues by id until Invalidate clears them, with reading and writing split
 * into two interfaces.
 */
using Tessary.Api.Records;

namespace Tessary.Client.Game.Buildings.Production;

public interface IProductionQueueModelGetter
{
    IProductionQueue? GetQueue(string? queueId);
    IReadOnlyCollection<string> GetQueueIds();
}

public interface IProductionQueueModelSetter
{
    void RemoveSlot(string queueId, IProductionQueueSlot slot);
    void UpdateQueue(ProductionQueueVO vo);
}

public sealed class ProductionQueueModel : InvalidatableModel, IProductionQueueModelGetter, IProductionQueueModelSetter
{
    private readonly Dictionary<string, IProductionQueue> queues = [];

    public IProductionQueue? GetQueue(string? queueId) => queues.GetOptional(queueId);

    public IReadOnlyCollection<string> GetQueueIds() => queues.Keys;

    /// <summary>
    /// Does nothing if the id is unknown.
    /// </summary>
    public void RemoveSlot(string queueId, IProductionQueueSlot slot) => GetQueue(queueId)?.Remove(slot);

    public void UpdateQueue(ProductionQueueVO vo)
    {
        // Updates a known queue in place, so references to it stay valid and its IsUpdating flag
        // survives while a request is pending.
        if (GetQueue(vo.id) is { } queue)
            queue.Update(vo);
        else
            queues[vo.id] = new ProductionQueue(vo);
    }

    public override void Invalidate() => queues.Clear();
}
