/*
 * Describes one order in a queue by its amount and the id of the producing entity.
 */
namespace Tessary.Client.Game.Model.Production;

public interface IProductionQueueSlot
{
    int Amount { get; }

    int ProducingEntityId { get; }
}
