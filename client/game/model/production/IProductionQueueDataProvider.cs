/*
 * Finds a queue by id or by city entity, and the product of a slot; callers must handle null
 * results.
 */
namespace Tessary.Client.Game.Model.Production;

public interface IProductionQueueDataProvider
{
    IProductionQueue? GetProductionQueue(string queueId);

    IProductionQueue? GetProductionQueue(ICityEntity entity);

    IEntityProduct? GetQueueSlotProduct(IProductionQueueSlot slot);
}
