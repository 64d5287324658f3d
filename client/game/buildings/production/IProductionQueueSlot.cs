namespace Tessary.Client.Game.Buildings.Production;

/// <summary>One order in a queue; compared by identity.</summary>
public interface IProductionQueueSlot
{
    int Order { get; }
    int ProducingEntityId { get; }

    /// <summary>The product's option in that entity's production.</summary>
    int ProductId { get; }

    int Amount { get; }

    /// <summary>Seconds, as of the queue's last update.</summary>
    int InitialRemainingTime { get; }
}
