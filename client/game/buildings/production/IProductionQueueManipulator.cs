/*
 * Changes queues by applying a server record or removing one slot.
 */
using Tessary.Client.Core.Api.Records;

namespace Tessary.Client.Game.Buildings.Production;

public interface IProductionQueueManipulator
{
    void UpdateQueue(ProductionQueueVO vo);

    void RemoveSlot(string queueId, IProductionQueueSlot slot);
}
