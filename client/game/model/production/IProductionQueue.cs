namespace Tessary.Client.Game.Model.Production;

public interface IProductionQueue
{
    /// <summary>A request about this queue is under way.</summary>
    bool IsUpdating { get; set; }

    bool IsProducing { get; }

    IProductionQueueSlot? ActiveSlot { get; }

    /// <summary>In seconds.</summary>
    int ActiveSlotRemainingTime { get; }
}
