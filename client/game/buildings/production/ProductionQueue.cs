using Tessary.Api.Records;

namespace Tessary.Client.Game.Buildings.Production;

/// <summary>One order in a production queue.</summary>
public interface IProductionQueueSlot
{
    int Order { get; }
    int ProducingEntityId { get; }

    /// <summary>Identifies the product among the products of the building.</summary>
    int ProductId { get; }

    int Amount { get; }

    /// <summary>The seconds that the order still needed at the queue's last update.</summary>
    int InitialRemainingTime { get; }
}

public sealed class ProductionQueueSlot(ProductionQueueSlotVO vo) : IProductionQueueSlot
{
    public int Order => vo.order;
    public int ProducingEntityId => vo.producingEntityId;
    public int ProductId => vo.productId;
    public int Amount => vo.amount;
    public int InitialRemainingTime => vo.remainingTime;
}

/// <summary>A queue of orders. Remaining times are in seconds and count from the queue's last update, not from now.</summary>
public interface IProductionQueue
{
    string ProvidingEntityBaseName { get; }
    int MaxSlots { get; }
    int UnlockedSlots { get; }
    string Id { get; }
    IReadOnlyList<IProductionQueueSlot> Slots { get; }

    /// <summary>The order that is being produced: the first one whose time has not run out.</summary>
    IProductionQueueSlot? ActiveSlot { get; }

    bool IsProducing { get; }
    bool IsFull { get; }

    /// <summary>Whether the server still has to answer a request that starts or cancels an order.</summary>
    bool IsUpdating { get; set; }

    int TotalRemainingTime { get; }
    int ActiveSlotRemainingTime { get; }
    int TimePassedSinceLastUpdate { get; }

    /// <summary>Whether the given building produces one of the queue's orders.</summary>
    bool IsProducingIn(int entityId);

    IProductionQueueSlot? GetSlot(int index);
    void Update(ProductionQueueVO vo);

    /// <summary>Removes a finished order. The next order's time counts from the moment when the removed one ended.</summary>
    void Remove(IProductionQueueSlot slot);
}

public sealed class ProductionQueue : IProductionQueue
{
    private readonly List<IProductionQueueSlot> slots = [];
    private int gameTimeOfLastUpdate;

    public ProductionQueue(ProductionQueueVO vo) => Update(vo);

    public string ProvidingEntityBaseName { get; private set; } = "";
    public int MaxSlots { get; private set; }
    public int UnlockedSlots { get; private set; }
    public string Id { get; private set; } = "";
    public IReadOnlyList<IProductionQueueSlot> Slots => slots;
    public bool IsProducing => ActiveSlotRemainingTime > 0;
    public bool IsFull => slots.Count >= UnlockedSlots;
    public bool IsUpdating { get; set; }
    public int TotalRemainingTime => slots.Sum(slot => slot.InitialRemainingTime);
    public int ActiveSlotRemainingTime => ActiveSlot?.InitialRemainingTime ?? 0;
    public int TimePassedSinceLastUpdate => GameClock.TimeSinceStart - gameTimeOfLastUpdate;

    public IProductionQueueSlot? ActiveSlot
    {
        get
        {
            foreach (var slot in slots)
            {
                if (slot.InitialRemainingTime > TimePassedSinceLastUpdate)
                    return slot;
            }

            return null;
        }
    }

    public bool IsProducingIn(int entityId) => slots.Exists(slot => slot.ProducingEntityId == entityId);

    public IProductionQueueSlot? GetSlot(int index) => slots.ElementAtOrDefault(index);

    public void Update(ProductionQueueVO vo)
    {
        ProvidingEntityBaseName = vo.providingEntityBaseName;
        MaxSlots = vo.maxSlots;
        UnlockedSlots = vo.unlockedSlots;
        Id = vo.id;
        slots.Clear();
        slots.AddRange((vo.slots ?? []).OrderBy(slot => slot.order).Select(slot => new ProductionQueueSlot(slot)));
        gameTimeOfLastUpdate = GameClock.TimeSinceStart;
    }

    public void Remove(IProductionQueueSlot slot)
    {
        slots.Remove(slot);
        // The next order began when the removed one ended, so its time counts from then.
        gameTimeOfLastUpdate += Math.Min(slot.InitialRemainingTime, TimePassedSinceLastUpdate);
    }
}
