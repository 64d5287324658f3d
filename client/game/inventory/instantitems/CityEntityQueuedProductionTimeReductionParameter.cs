/*
 * Treats a building's production queue as one timer, so the window shows the time of the slots
 * together. The total is fixed at creation, while the remaining time is read from the live queue.
 */
using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Buildings.Entities;
using Tessary.Client.Game.Buildings.Production;
using Tessary.Client.Game.City.Map;
using Tessary.Client.Game.Inventory.Items;

namespace Tessary.Client.Game.Inventory.InstantItems;

/// <summary>Lets the player shorten a building's whole production queue.</summary>
public sealed class CityEntityQueuedProductionTimeReductionParameter(ICityEntity entity, IProductionQueue queue)
    : AbstractCityEntityTimeReductionParameter(entity)
{
    /// <summary>
    /// Summed once, so the total does not shrink while the queue is worked off.
    /// </summary>
    private readonly int totalTime = queue.Slots.Sum(slot => slot.InitialRemainingTime);

    [Inject] private readonly ICityModelDataProvider city = null!;

    public override string GetText() =>
        CityEntity.Type == CityEntityType.PORTAL ? this._("PORTAL|Total production time of resources in queue")
        : CityEntity.Type == CityEntityType.BARRACK ? this._("INVENTORY_ITEMS|Total training time of Units in Queue")
        : this._("Total production time in queue");

    public override int GetTotalTime() => totalTime;

    /// <summary>
    /// The queue's total dates from its last update: 600 seconds with 45 passed since then gives
    /// 555.
    /// </summary>
    public override int GetRemainingTime() => queue.TotalRemainingTime - queue.TimePassedSinceLastUpdate;

    public override void UseTimeReductionItem(ITimeReductionItem item)
    {
        // The item goes to the building that produces the active slot, which need not be the one
        // the window was opened for. Without an active slot or a matching building, nothing is
        // sent.
        if (queue.ActiveSlot is { } slot && city.GetEntityById(slot.ProducingEntityId) is { } producer)
            UseItem.Execute(producer, item);
    }
}
