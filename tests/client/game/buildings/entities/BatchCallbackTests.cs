/*
 * Checks the callback that wraps a batch of production requests, here for two buildings and a
 * queue locked while the batch runs. The test first reports a retry and then one final outcome,
 * and reads the order of events from a shared list to which the caller's handlers and the
 * fixture's listeners add.
 */
using Tessary.Client.Core.Communication;
using Tessary.Client.Core.Communication.Errors;
using Tessary.Client.Game.Buildings.Entities;
using Tessary.Client.Game.Buildings.Production;
using Tessary.Client.Game.City;

namespace Tessary.Client.Tests.Game;

public sealed class BatchCallbackTests : CityTest
{
    [Theory]
    [InlineData(true, true)]
    [InlineData(false, true)]
    [InlineData(false, false)]
    public void However_a_batch_ends_its_caller_hears_first_and_then_buildings_and_queues_are_free(bool succeeds, bool hasTrigger)
    {
        var config = Define("Barracks");
        ICityEntity[] entities = [Build(config), Build(config, x: 2)];
        Array.ForEach(entities, entity => entity.IsInteractionDisabled = true);
        var queue = new ProductionQueue(new() { id = "military_production", slots = [] }) { IsUpdating = true };
        var heard = Listen();
        var caller = new BaseRequestCallback(() => heard.Add("success"), _ => heard.Add("error"), (_, _) => heard.Add("retry"));
        var trigger = hasTrigger ? Client.Get<CityEntityUpdatedSignal.Trigger>() : null;
        // The null stands for a building without a queue; the callback has to pass over it and
        // still free the real one.
        var callback = new ProductionQueueBatchRequestCallback([null, queue], entities, trigger, Model, caller);

        // A retry is no ending: the locks stay, and the caller's retry handler adds nothing to the
        // list compared below.
        callback.OnRetry(1, new NoSessionError());
        Assert.True(queue.IsUpdating && entities.All(entity => entity.IsInteractionDisabled));
        if (succeeds)
            callback.OnSuccess();
        else
            callback.OnError(new NoSessionError());

        // With a trigger each building is announced twice in a row, without one once.
        string[] updates = hasTrigger ? ["updated 1", "updated 1", "updated 2", "updated 2"] : ["updated 1", "updated 2"];
        Assert.Equal([succeeds ? "success" : "error", .. updates], heard);
        Assert.False(queue.IsUpdating || entities.Any(entity => entity.IsInteractionDisabled));
    }
}
