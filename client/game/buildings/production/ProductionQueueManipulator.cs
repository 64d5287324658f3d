/*
 * Changes the queue model first and fires the updated signal afterwards, so that listeners who
 * look up the queue in response already find its new state.
 */
using Tessary.Api.Records;

namespace Tessary.Client.Game.Buildings.Production;

public interface IProductionQueueManipulator
{
    void UpdateQueue(ProductionQueueVO vo);

    void RemoveSlot(string queueId, IProductionQueueSlot slot);
}

public sealed class ProductionQueueManipulator(IProductionQueueModelSetter model, ProductionQueueUpdatedSignal.Trigger updated)
    : IProductionQueueManipulator
{
    public void UpdateQueue(ProductionQueueVO vo)
    {
        model.UpdateQueue(vo);
        updated.Fire(vo.id);
    }

    public void RemoveSlot(string queueId, IProductionQueueSlot slot)
    {
        model.RemoveSlot(queueId, slot);
        updated.Fire(queueId);
    }
}
