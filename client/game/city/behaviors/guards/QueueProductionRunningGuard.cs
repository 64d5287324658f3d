/*
 * Approves while the building's production queue is producing; a null entity or a missing queue is
 * refused.
 */
using Tessary.Client.Game.Buildings.Production;

namespace Tessary.Client.Game.City.Behaviors.Guards;

public sealed class QueueProductionRunningGuard(IProductionQueueDataProvider queues) : IBehaviorGuard
{
    public bool IsApproving(ICityEntity? entity) =>
        entity is not null && queues.GetProductionQueue(entity) is { IsProducing: true };
}
