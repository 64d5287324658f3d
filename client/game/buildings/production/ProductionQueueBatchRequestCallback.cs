using Tessary.Client.Core.Communication;
using Tessary.Client.Game.Buildings.Entities;
using Tessary.Client.Game.City;

namespace Tessary.Client.Game.Buildings.Production;

/// <summary>Also takes the production queues of a batch out of their updating state.</summary>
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
