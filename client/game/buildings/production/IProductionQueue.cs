using Tessary.Client.Core.Api.Records;

namespace Tessary.Client.Game.Buildings.Production;

/// <summary>
/// The orders that some buildings work off one after the other. It is updated in place, so views may keep it. Remaining times are
/// seconds as of the last update: subtract <see cref="TimePassedSinceLastUpdate"/> for a countdown.
/// </summary>
public interface IProductionQueue
{
    string ProvidingEntityBaseName { get; }
    int MaxSlots { get; }
    int UnlockedSlots { get; }
    string Id { get; }
    IReadOnlyList<IProductionQueueSlot> Slots { get; }

    /// <summary>The first whose time has not run out.</summary>
    IProductionQueueSlot? ActiveSlot { get; }

    bool IsProducing { get; }
    bool IsFull { get; }

    /// <summary>A request about this queue is under way.</summary>
    bool IsUpdating { get; set; }

    int TotalRemainingTime { get; }
    int ActiveSlotRemainingTime { get; }
    int TimePassedSinceLastUpdate { get; }

    /// <summary>Whether any order, running or waiting, is that entity's.</summary>
    bool IsProducingIn(int entityId);

    IProductionQueueSlot? GetSlot(int index);
    void Update(ProductionQueueVO vo);

    /// <summary>Counts as an update: the next order's time runs from now.</summary>
    void Remove(IProductionQueueSlot slot);
}
