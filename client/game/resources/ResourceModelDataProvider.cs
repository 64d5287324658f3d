using Tessary.Client.Game.Army;
using Tessary.Client.Game.Buildings.Configs;

namespace Tessary.Client.Game.Resources;

/// <summary>Tells which resources the player has, which are missing, and how many more can be stored.</summary>
public interface IResourceModelDataProvider : IResourceModel, IResourceConfigurationModel
{
    /// <summary>False if <paramref name="resources"/> is null or empty.</summary>
    bool AreAllCapReached(IReadOnlyCollection<Resource>? resources);

    bool WillAddingValueExceedCap(IReadOnlyCollection<Resource>? resources);

    bool HasEnoughResourceFor(Resource needed);

    bool HasEnoughResourceFor(ResourceType type, int needed);

    bool HasEnoughResourcesFor(ResourceCollection required);

    bool HasEnoughResourcesExceptPremiumFor(ResourceCollection required);

    /// <summary>Whether all the amounts fit into the storage. A capacity of 0 counts as unlimited here.</summary>
    bool HasEnoughStorageFor(ResourceCollection amounts);

    /// <summary>Whether a storage capacity is below the required amount, so that the player cannot save up enough.</summary>
    bool HasRequirementsExceedingResourceCaps(ResourceCollection required);

    ResourceCollection GetMissingResourcesFor(ResourceCollection required);

    /// <summary>The part of these amounts that fits into the storage. Types of which nothing fits are left out.</summary>
    ResourceCollection GetActualResourcesAfterCap(ResourceCollection amounts);

    /// <summary>By how much the stock would exceed each capacity if these amounts were added.</summary>
    ResourceCollection GetExceedingResources(ResourceCollection amounts);

    /// <summary>How much of the amount fits into the storage. An amount of 0 or less is returned unchanged.</summary>
    int GetCappedAdditionalAmount(ResourceType type, int amount);

    /// <summary>The amount that the player has.</summary>
    int GetResourceByType(ResourceType type);

    Resource GetCurrentResource(ResourceType type);

    /// <summary>How much the player has of each type in the set.</summary>
    ResourceCollection GetCurrentResources(ResourceSetId id);

    /// <summary>The name that players see. If there is none, this returns "???" and reports an error.</summary>
    string GetResourceNameForResourceType(ResourceType type);

    bool IsResourceInResourceSet(ResourceType type, ResourceSetId id);

    List<ResourceType> GetResourcesByQualitySortedByChain(ResourceSetId id, int quality);

    /// <summary>Null if the storage is unlimited.</summary>
    Resource? GetCapForResource(ResourceType type);

    /// <summary>The player's amounts of these types, in this order, including those that are 0.</summary>
    ResourceCollection GetResourcesByType(params IEnumerable<ResourceType> types);

    /// <summary>How many times the player can pay this; <see cref="int.MaxValue"/> if nothing is required.</summary>
    int GetMaximumAvailableTimesOfResource(ResourceCollection required);
}

public sealed class ResourceModelDataProvider(
    IResourceModel model, IResourceConfigurationModel configs, Lazy<IUnitConfigDataProvider> units) : IResourceModelDataProvider
{
    public const string UNKNOWN_RESOURCE_NAME = "???";

    private ResourceCollection Stock => model.GetCurrentResources();

    private ResourceCollection Caps => model.GetCurrentResourceCaps();

    public bool AreAllCapReached(IReadOnlyCollection<Resource>? resources) =>
        resources is { Count: > 0 } && resources.All(resource => IsCapReached(resource.Type));

    public bool WillAddingValueExceedCap(IReadOnlyCollection<Resource>? resources) =>
        resources is not null && resources.Any(resource => WillAddingValueExceedCap(resource.Type, resource.Value));

    public bool HasEnoughResourceFor(Resource needed) => Stock.HasResourceAmount(needed);

    public bool HasEnoughResourceFor(ResourceType type, int needed) => Stock.GetValueFor(type) >= needed;

    public bool HasEnoughResourcesFor(ResourceCollection required) => Stock.HasAllResources(required);

    public bool HasEnoughResourcesExceptPremiumFor(ResourceCollection required) =>
        required.All(needed => needed.Type == ResourceType.PREMIUM || HasEnoughResourceFor(needed));

    public bool HasEnoughStorageFor(ResourceCollection amounts) => !amounts.Any(amount =>
        amount.Value > 0 && Caps.GetValueFor(amount.Type) != 0 && WillAddingValueExceedCap(amount.Type, amount.Value));

    public bool HasRequirementsExceedingResourceCaps(ResourceCollection required) =>
        required.Any(needed => Caps.GetValueFor(needed.Type) is > 0 and var cap && cap < needed.Value);

    public ResourceCollection GetMissingResourcesFor(ResourceCollection required) => Stock.GetMissingResourcesTo(required);

    public ResourceCollection GetActualResourcesAfterCap(ResourceCollection amounts) =>
        Positive(amounts.Select(amount => amount with { Value = GetCappedAdditionalAmount(amount.Type, amount.Value) }));

    public ResourceCollection GetExceedingResources(ResourceCollection amounts) =>
        Positive(amounts.Select(amount => amount with { Value = Excess(amount.Type, amount.Value) }));

    public int GetCappedAdditionalAmount(ResourceType type, int amount) =>
        amount <= 0 ? amount : Math.Max(amount - Excess(type, amount), 0);

    public int GetResourceByType(ResourceType type) => Stock.GetValueFor(type);

    public Resource GetCurrentResource(ResourceType type) => Stock.GetResource(type) ?? new Resource(type, 0);

    public ResourceCollection GetCurrentResources(ResourceSetId id) => new(GetResourceSet(id).Select(GetCurrentResource));

    public string GetResourceNameForResourceType(ResourceType type)
    {
        if ((FixedName(type) ?? UnitName(type) ?? GetResourceConfiguration(type)?.Name) is { } name)
            return name;
        ErrorTracking.RecordException("UnableToResolveResourceName", $"Unable to resolve name for resource with type {type}");
        return UNKNOWN_RESOURCE_NAME;
    }

    public bool IsResourceInResourceSet(ResourceType type, ResourceSetId id) => GetResourceSet(id).Contains(type);

    public List<ResourceType> GetResourcesByQualitySortedByChain(ResourceSetId id, int quality) =>
    [
        .. GetResourceSet(id).Select(GetResourceConfiguration).OfType<IResourceConfiguration>()
            .Where(config => config.Quality == quality).OrderBy(config => config.Chain).Select(config => config.ResourceType),
    ];

    public Resource? GetCapForResource(ResourceType type) => Caps.GetResource(type);

    public ResourceCollection GetResourcesByType(params IEnumerable<ResourceType> types) =>
        new(types.Distinct().Select(GetCurrentResource));

    public int GetMaximumAvailableTimesOfResource(ResourceCollection required) => Stock.GetMaximumTimesOfResource(required);

    public ResourceCollection GetCurrentResources() => Stock;

    public ResourceCollection GetCurrentResourceCaps() => Caps;

    public bool IsCapReached(ResourceType type) => model.IsCapReached(type);

    public bool WillAddingValueExceedCap(ResourceType type, int amount) => model.WillAddingValueExceedCap(type, amount);

    public bool IsAnyProductResourceInSet(IEnumerable<IEntityProduct> products, ResourceSetId id) =>
        model.IsAnyProductResourceInSet(products, id);

    public ResourceType[] GetResourceSet(ResourceSetId? id) => model.GetResourceSet(id);

    public ResourceType[] GetOrderedResourceTypes() => model.GetOrderedResourceTypes();

    public bool HasResourceSet(ResourceSetId? id) => model.HasResourceSet(id);

    public IReadOnlySet<ResourceType> GetPurchasableResources() => model.GetPurchasableResources();

    public int GetOrderedResourceOrdinal(ResourceType type) => model.GetOrderedResourceOrdinal(type);

    public IResourceConfiguration? GetResourceConfiguration(ResourceType type) => configs.GetResourceConfiguration(type);

    public List<IResourceConfiguration> GetAllResourceConfigurations() => configs.GetAllResourceConfigurations();

    private static ResourceCollection Positive(IEnumerable<Resource> amounts) => new(amounts.Where(amount => amount.Value > 0));

    private int Excess(ResourceType type, int amount) =>
        Caps.GetResource(type) is { } cap
            ? int.CreateSaturating(Math.Max((long)Stock.GetValueFor(type) + amount - cap.Value, 0))
            : 0;

    private string? FixedName(ResourceType type) =>
        type == ResourceType.RANKING_POINTS ? this._("Ranking Points")
        : type == ResourceType.TOURNAMENT_POINTS ? this._("TOURNAMENTS|Tournament Points")
        : type == ResourceType.Building.WORKER ? this._("Builder")
        : type == ResourceType.RANDOM_RUNE ? this._("Runeshards")
        : null;

    // Null for a resource that is not a unit. For such a resource, the unit configuration has an empty name.
    private string? UnitName(ResourceType type) =>
        units.Value.GetUnitConfigByBaseName(type.GetName(), 1) is { Name: { Length: > 0 } name } ? name : null;
}
