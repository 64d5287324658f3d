namespace Tessary.Client.Game.Resources;

/// <summary>The player's stock, its capacities and the server's named sets of kinds.</summary>
public interface IResourceModel
{
    /// <summary>Live until the player logs out.</summary>
    ResourceCollection GetCurrentResources();

    /// <summary>Live until the player logs out. Kinds whose storage is unlimited have no entry.</summary>
    ResourceCollection GetCurrentResourceCaps();

    bool IsCapReached(ResourceType type);

    bool WillAddingValueExceedCap(ResourceType type, int amount);

    bool IsAnyProductResourceInSet(IEnumerable<IEntityProduct> products, ResourceSetId id);

    /// <summary>Empty for no id, and for one the server did not send, which is reported. Callers must not change it.</summary>
    ResourceType[] GetResourceSet(ResourceSetId? id);

    /// <summary>The order in which kinds are shown. A kind may be in it twice.</summary>
    ResourceType[] GetOrderedResourceTypes();

    bool HasResourceSet(ResourceSetId? id);

    /// <summary>The kinds that premium currency can stand in for.</summary>
    IReadOnlySet<ResourceType> GetPurchasableResources();

    /// <summary>A sort key by display order; kinds outside that order come last.</summary>
    int GetOrderedResourceOrdinal(ResourceType type);
}
