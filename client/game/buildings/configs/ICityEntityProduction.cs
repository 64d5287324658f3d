using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Buildings.Configs;

/// <summary>What a building produces, and how.</summary>
public interface ICityEntityProduction
{
    IReadOnlyList<IEntityProduct> Products { get; }

    /// <summary>The product that stands for the building: the first that takes an hour or a day, or else the first.</summary>
    IEntityProduct? ReferenceProduct { get; }

    /// <summary>Seconds after which an automatic production can be collected at the earliest; 0 for other kinds.</summary>
    int MinAutoCollectTime { get; }

    int CoinsReward { get; }

    /// <summary>Only queued productions have one, and likewise the two titles.</summary>
    string? QueueId { get; }

    string? QueueTitle { get; }

    string? ProductionTitle { get; }

    int UnlockedSlots { get; }

    float ProductionTimeReduction { get; }

    bool HasPolicy(ProductionPolicy policy);

    IEntityProduct? GetProductById(int productId);

    /// <summary>The option of the first product that yields this kind.</summary>
    int? GetIdByResourceType(ResourceType resourceType);

    ICityEntityProduction GetManipulatedClone(IReadOnlyList<IEntityProduct> products);
}
