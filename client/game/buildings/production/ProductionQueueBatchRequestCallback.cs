/*
 * Extends the release of the buildings by setting IsUpdating to false on each queue, without which
 * IsProductionQueueAvailable would go on refusing orders, and skips null entries for buildings
 * that have no queue.
 */
using Tessary.Client.Core.Communication;
using Tessary.Client.Game.Buildings.Entities;
using Tessary.Client.Game.City;

namespace Tessary.Client.Game.Buildings.Production;

/// <summary>Makes buildings and their production queues usable again when a request has ended.</summary>
public sealed class ProductionQueueBatchRequestCallback(
    IProductionQueue?[] queues,
    ICityEntity[] entities,
    CityEntityUpdatedSignal.Trigger? trigger,
    ICityEntitiesModelSetters setters,
    IRequestCallback? callback) : CityEntityBatchRequestCallback(entities, trigger, setters, callback)
{
    protected override void Release()
    {
        base.Release();
        foreach (var queue in queues)
            queue?.IsUpdating = false;
    }
}
