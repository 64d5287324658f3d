using Tessary.Client.Core.Api.Records;

namespace Tessary.Client.Game.Buildings.Production;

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
        (ProvidingEntityBaseName, MaxSlots, UnlockedSlots, Id) =
            (vo.providingEntityBaseName, vo.maxSlots, vo.unlockedSlots, vo.id);
        slots.Clear();
        slots.AddRange((vo.slots ?? []).OrderBy(slot => slot.order).Select(slot => new ProductionQueueSlot(slot)));
        gameTimeOfLastUpdate = GameClock.TimeSinceStart;
    }

    // The next slot has been running since the end of this one, however late that was noticed.
    public void Remove(IProductionQueueSlot slot)
    {
        slots.Remove(slot);
        gameTimeOfLastUpdate += Math.Min(slot.InitialRemainingTime, TimePassedSinceLastUpdate);
    }
}
