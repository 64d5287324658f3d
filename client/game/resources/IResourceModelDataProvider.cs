namespace Tessary.Client.Game.Resources;

/// <summary>What features ask about the player's stock: is there enough, what is missing, what fits.</summary>
public interface IResourceModelDataProvider : IResourceModel, IResourceConfigurationModel
{
    /// <summary>False for no resources.</summary>
    bool AreAllCapReached(IReadOnlyCollection<Resource>? resources);

    bool WillAddingValueExceedCap(IReadOnlyCollection<Resource>? resources);

    bool HasEnoughResourceFor(Resource needed);

    bool HasEnoughResourceFor(ResourceType type, int needed);

    bool HasEnoughResourcesFor(ResourceCollection required);

    bool HasEnoughResourcesExceptPremiumFor(ResourceCollection required);

    /// <summary>A capacity of 0 counts as none here.</summary>
    bool HasEnoughStorageFor(ResourceCollection amounts);

    /// <summary>Whether the storage is too small ever to hold what is required.</summary>
    bool HasRequirementsExceedingResourceCaps(ResourceCollection required);

    ResourceCollection GetMissingResourcesFor(ResourceCollection required);

    /// <summary>What would be stored of these amounts; kinds of which nothing fits drop out.</summary>
    ResourceCollection GetActualResourcesAfterCap(ResourceCollection amounts);

    /// <summary>By how much each capacity would be passed if these amounts were added.</summary>
    ResourceCollection GetExceedingResources(ResourceCollection amounts);

    /// <summary>How much of the amount fits: 0 into a full store. An amount of 0 or less comes back unchanged.</summary>
    int GetCappedAdditionalAmount(ResourceType type, int amount);

    /// <summary>The amount held.</summary>
    int GetResourceByType(ResourceType type);

    Resource GetCurrentResource(ResourceType type);

    /// <summary>Every member of the set, in its order, held or not.</summary>
    ResourceCollection GetCurrentResources(ResourceSetId id);

    /// <summary>The name players read; "???", and reported, if there is none.</summary>
    string GetResourceNameForResourceType(ResourceType type);

    bool IsResourceInResourceSet(ResourceType type, ResourceSetId id);

    List<ResourceType> GetResourcesByQualitySortedByChain(ResourceSetId id, int quality);

    /// <summary>Null where storage is unlimited.</summary>
    Resource? GetCapForResource(ResourceType type);

    /// <summary>Exactly these kinds, in this order, held or not.</summary>
    ResourceCollection GetResourcesByType(params IEnumerable<ResourceType> types);

    /// <summary>How often the stock could pay that; <see cref="int.MaxValue"/> if it is nothing.</summary>
    int GetMaximumAvailableTimesOfResource(ResourceCollection required);
}
