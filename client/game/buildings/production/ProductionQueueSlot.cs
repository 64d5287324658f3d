/*
 * Reads an order straight from its server record, so InitialRemainingTime does not count down; the
 * queue compares it with the time passed.
 */
using Tessary.Client.Core.Api.Records;

namespace Tessary.Client.Game.Buildings.Production;

public sealed class ProductionQueueSlot(ProductionQueueSlotVO vo) : IProductionQueueSlot
{
    public int Order => vo.order;
    public int ProducingEntityId => vo.producingEntityId;
    public int ProductId => vo.productId;
    public int Amount => vo.amount;
    public int InitialRemainingTime => vo.remainingTime;
}
