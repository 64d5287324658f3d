using Tessary.Client.Core.Api.Records;

namespace Tessary.Client.Game.Resources;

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
        (allResourceSets, cachedOrderedResourceTypes, ordinals) = ([], null, null);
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
        (cachedOrderedResourceTypes, ordinals) = (null, null);
        (currentResources, resourcesCaps, purchasableResources) = (new(), new(), []);
    }

    /// <returns>The kinds whose value is another now.</returns>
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
