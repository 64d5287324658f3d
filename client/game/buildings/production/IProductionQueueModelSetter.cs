/*
 * Changes the stored queues, which IProductionQueueModelGetter reads.
 */
using Tessary.Client.Core.Api.Records;

namespace Tessary.Client.Game.Buildings.Production;

public interface IProductionQueueModelSetter
{
    void RemoveSlot(string queueId, IProductionQueueSlot slot);
    void UpdateQueue(ProductionQueueVO vo);
}
