using Tessary.Api.Records;
using Tessary.Client.Game.Buildings.Configs;

namespace Tessary.Client.Game.Resources;

/// <summary>The player's resources, and how much the storage can hold.</summary>
public interface IResourceModel
{
    /// <summary>The player's amounts. The returned collection is kept up to date until the player logs out.</summary>
    ResourceCollection GetCurrentResources();

    /// <summary>
    /// The storage capacities; resources without a limit have no entry. The returned collection is kept up to date until the
    /// player logs out.
    /// </summary>
    ResourceCollection GetCurrentResourceCaps();

    bool IsCapReached(ResourceType type);

    bool WillAddingValueExceedCap(ResourceType type, int amount);

    bool IsAnyProductResourceInSet(IEnumerable<IEntityProduct> products, ResourceSetId id);

    /// <summary>Returns the members of a set. Callers must not change the array.</summary>
    ResourceType[] GetResourceSet(ResourceSetId? id);

    /// <summary>All types in the order in which they are shown. A type may occur twice.</summary>
    ResourceType[] GetOrderedResourceTypes();

    bool HasResourceSet(ResourceSetId? id);

    /// <summary>The resources that the player can buy with premium currency.</summary>
    IReadOnlySet<ResourceType> GetPurchasableResources();

    /// <summary>A sort key for the display order. Types without a place in that order come last.</summary>
    int GetOrderedResourceOrdinal(ResourceType type);
}

/// <summary>Changes amounts before the server has answered, so that the player sees the result immediately.</summary>
public interface IResourceModelFaker
{
    void AddResource(Resource resource);

    void AddResource(ResourceType type, int amount);

    void DeductResource(Resource cost);

    void DeductResource(ResourceType type, int amount);
}

/// <summary>Applies the server's data. Each method fires at most one signal, with all changed types.</summary>
public interface IResourcesModelSetters
{
    /// <summary>Resources that are missing in the server's record keep their amounts.</summary>
    void UpdateCurrentResources(CityResourceVO resources);

    void SetResourceSets(List<ResourceSetVO> sets);

    void UpdateResourceCap(Resource cap);

    /// <summary>A resource with limited storage gets a capacity of 0 if <paramref name="caps"/> has no entry for it.</summary>
    void UpdateResourceCaps(CityResourceVO caps, List<IResourceConfiguration> configurations);

    void UpdateResource(Resource resource);

    /// <summary>Amounts may become negative.</summary>
    void DeductResource(ResourceCollection costs);

    /// <inheritdoc cref="DeductResource(ResourceCollection)"/>
    void DeductResource(Resource cost);

    /// <summary>Deducts the costs, but makes no amount negative.</summary>
    void DeductOnlyAvailableResources(ResourceCollection costs);

    /// <summary>
    /// Sorts every set by category, quality and <see cref="IResourceConfiguration.Chain"/>. Members without configuration are
    /// reported as errors and removed.
    /// </summary>
    void OrderResourceSets();

    void SetPurchasableResources(HashSet<ResourceType> types);
}

public sealed class ResourcesModel(
    ResourcesUpdateSignal.Trigger amountsChanged, ResourcesUpdateCapSignal.Trigger capsChanged,
    IResourceConfigurationModel configs)
    : InvalidatableModel, IResourceModel, IResourcesModelSetters, IResourceModelFaker
{
    private static readonly ResourceSetId[] DisplayOrder =
        [ResourceSetId.MONEY_SUPPLIES, ResourceSetId.GOOD_RESOURCES, ResourceSetId.BASIC_RESOURCES, ResourceSetId.ALL_RESOURCES];

    private Dictionary<ResourceSetId, ResourceType[]> allResourceSets = [];
    private ResourceType[]? cachedOrderedResourceTypes;
    private ResourceComparer? ordinals;
    private MutableResourceCollection currentResources = new(), resourcesCaps = new();
    private HashSet<ResourceType> purchasableResources = [];

    public ResourceCollection GetCurrentResources() => currentResources;

    public ResourceCollection GetCurrentResourceCaps() => resourcesCaps;

    public bool IsCapReached(ResourceType type) => WillAddingValueExceedCap(type, 1);

    public bool WillAddingValueExceedCap(ResourceType type, int amount) =>
        resourcesCaps.GetResource(type)?.Value < (long)currentResources.GetValueFor(type) + amount;

    public bool IsAnyProductResourceInSet(IEnumerable<IEntityProduct> products, ResourceSetId id) =>
        products.Any(product => product.RevenueResource is { } revenue && GetResourceSet(id).Contains(revenue.Type));

    public ResourceType[] GetResourceSet(ResourceSetId? id)
    {
        if (allResourceSets.Count == 0)
            ErrorTracking.RecordException("GetResourceSetAlthoughAllResourceSetsIsEmpty", "Could not get for id: " + id);
        if (id is null)
            return [];
        if (allResourceSets.TryGetValue(id, out var members))
            return members;
        ErrorTracking.RecordException("UnknownResourceSetAsked", "Unknown ResourceSet asked for: " + id);
        return [];
    }

    public ResourceType[] GetOrderedResourceTypes() =>
        cachedOrderedResourceTypes ??= [.. DisplayOrder.SelectMany(GetResourceSet)];

    public bool HasResourceSet(ResourceSetId? id) => id is not null && allResourceSets.GetValueOrDefault(id) is [_, ..];

    public IReadOnlySet<ResourceType> GetPurchasableResources() => purchasableResources;

    public int GetOrderedResourceOrdinal(ResourceType type) =>
        (ordinals ??= new(GetOrderedResourceTypes())).Order.GetValueOrDefault(type, GetOrderedResourceTypes().Length);

    public void SetResourceSets(List<ResourceSetVO> sets)
    {
        allResourceSets = [];
        cachedOrderedResourceTypes = null;
        ordinals = null;
        foreach (var set in sets ?? [])
        {
            ResourceType[] members =
                [.. set.resourceIds?.Select(ResourceType.GetResourceTypeForString).OfType<ResourceType>() ?? []];
            if (members.Length > 0)
                allResourceSets[ResourceSetId.CreateResourceSetIdForString(set.id)] = members;
            else
                ErrorTracking.RecordException("EmptyResourceSetVO", $"ResourceSetVO {set.id} is empty");
        }
    }

    public void OrderResourceSets() => allResourceSets = allResourceSets.ToDictionary(set => set.Key, set => Ordered(set.Key));

    public void SetPurchasableResources(HashSet<ResourceType> types) => purchasableResources = types;

    public void UpdateCurrentResources(CityResourceVO resources) =>
        amountsChanged.Fire(Overwrite(currentResources, ResourceCollectionBuilder.From(resources)));

    public void UpdateResourceCaps(CityResourceVO caps, List<IResourceConfiguration> configurations)
    {
        var newCaps = ResourceCollectionBuilder.Init().WithVO(caps).BuildMutable();
        foreach (var capped in configurations.Where(configuration => configuration.IsCapped))
            newCaps.AddTo(capped.ResourceType, 0);
        capsChanged.Fire(Overwrite(resourcesCaps, newCaps));
    }

    public void UpdateResourceCap(Resource cap)
    {
        resourcesCaps.Set(cap);
        capsChanged.Fire([cap.Type]);
    }

    public void UpdateResource(Resource resource)
    {
        currentResources.Set(resource);
        amountsChanged.Fire([resource.Type]);
    }

    public void AddResource(Resource resource) => AddResource(resource.Type, resource.Value);

    public void AddResource(ResourceType type, int amount) =>
        UpdateResource(new Resource(type, currentResources.GetValueFor(type) + amount));

    public void DeductResource(Resource cost) => AddResource(cost.Type, -cost.Value);

    public void DeductResource(ResourceType type, int amount) => AddResource(type, -amount);

    public void DeductResource(ResourceCollection costs)
    {
        currentResources.Subtract(costs);
        amountsChanged.Fire(costs.Ids);
    }

    public void DeductOnlyAvailableResources(ResourceCollection costs) => DeductResource(new ResourceCollection(
        costs.Select(cost => cost with { Value = Math.Min(cost.Value, Math.Max(currentResources.GetValueFor(cost.Type), 0)) })));

    public override void Invalidate()
    {
        cachedOrderedResourceTypes = null;
        ordinals = null;
        currentResources = new();
        resourcesCaps = new();
        purchasableResources = [];
    }

    /// <returns>The types whose amounts have changed.</returns>
    private static List<ResourceType> Overwrite(MutableResourceCollection held, ResourceCollection news)
    {
        List<ResourceType> changed = [.. news.Where(now => now.Value != held.GetValueFor(now.Type)).Select(now => now.Type)];
        held.UpdateValuesFrom(news);
        return changed;
    }

    private ResourceType[] Ordered(ResourceSetId id)
    {
        List<IResourceConfiguration> members = [];
        foreach (var type in allResourceSets[id])
        {
            if (configs.GetResourceConfiguration(type) is { } config)
            {
                members.Add(config);
                continue;
            }

            ErrorTracking.RecordException(
                "MissingResourceConfigForResourceSet",
                $"Could not find resourceConfig for ResourceType {type} from ResourceSet {id}");
        }

        InsertionSorter.Sort(members, ResourceConfiguration.Compare);
        return [.. members.Select(member => member.ResourceType)];
    }
}
