using Tessary.Client.Game.Buildings.Entities;
using Tessary.Client.Game.City.Map;

namespace Tessary.Client.Game.Buildings.Production;

/// <summary>
/// Removes each order from its queue as soon as it is finished, without waiting for the next update from the server.
/// </summary>
public sealed class CityProductionQueuesController(
    IProductionQueueDataProvider queues,
    IProductionQueueManipulator manipulator,
    ICityEntitiesModelFaker faker,
    ICityModelDataProvider city,
    ProductionQueueUpdatedSignal queueUpdated) : QuorController
{
    private readonly Dictionary<string, DelayedCall> completions = [];

    protected override void SubscribeToBus() => Subscribe(queueUpdated, ScheduleQueueSlotComplete);

    protected override void Invalidate() => completions.Clear();

    private void ScheduleQueueSlotComplete(string queueId)
    {
        if (completions.Remove(queueId, out var pending))
            GameClock.RemoveDelayedCall(pending);
        if (queues.GetProductionQueue(queueId) is not { } queue ||
            queue.Slots.FirstOrDefault(slot => slot.InitialRemainingTime > 0) is not { } next)
        {
            return;
        }

        var secondsLeft = next.InitialRemainingTime - queue.TimePassedSinceLastUpdate;
        if (secondsLeft > 0)
            completions[queueId] = GameClock.DelayCall(OnQueueSlotCompleted, secondsLeft, queueId, next, once: true);
        else
            OnQueueSlotCompleted(queueId, next);
    }

    private void OnQueueSlotCompleted(string queueId, IProductionQueueSlot slot)
    {
        var entity = city.GetEntityById(slot.ProducingEntityId);
        // Production pauses while no street connects the building. Once there is a street, the server sends the queue again.
        if (entity is { IsConnected: false })
            return;
        if (entity is not null && queues.GetQueueSlotProduct(slot) is { } product)
            faker.FakeFinishQueueProduction(entity, slot, product);
        // Fires `queueUpdated`, which schedules the next slot.
        manipulator.RemoveSlot(queueId, slot);
    }
}
