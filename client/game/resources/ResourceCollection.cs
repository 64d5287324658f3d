namespace Tessary.Client.Game.Resources;

/// <summary>Amounts by resource type, in the order in which the types were first added.</summary>
public class ResourceCollection : IReadOnlyCollection<Resource>
{
    public static readonly ResourceCollection EMPTY_COLLECTION = new();

    private protected readonly OrderedDictionary<ResourceType, Resource> resources;

    public ResourceCollection(int capacity = 0) => resources = new(capacity);

    /// <summary>Adds up amounts of the same type.</summary>
    public ResourceCollection(params IEnumerable<Resource> amounts)
        : this(amounts.TryGetNonEnumeratedCount(out var count) ? count : 0)
    {
        foreach (var amount in amounts)
            resources[amount.Type] = GetResource(amount.Type) + amount;
    }

    public int Count => resources.Count;

    public List<Resource> Values => [.. resources.Values];

    public List<ResourceType> Ids => [.. resources.Keys];

    /// <summary>Adds up the amounts of each type. The types of the first collection come first.</summary>
    public static ResourceCollection operator +(ResourceCollection? a, ResourceCollection? b) =>
        new((a ?? EMPTY_COLLECTION).Concat(b ?? EMPTY_COLLECTION));

    /// <summary>Subtracts the amounts of each type. A type that only the second operand has gets a negative amount.</summary>
    public static ResourceCollection operator -(ResourceCollection? a, ResourceCollection? b) =>
        new((a ?? EMPTY_COLLECTION).Concat((b ?? EMPTY_COLLECTION).Select(resource => resource * -1)));

    /// <summary>0 for a type that is not in the collection.</summary>
    public int GetValueFor(ResourceType? type) => GetResource(type)?.Value ?? 0;

    public int GetValueFor(IEnumerable<ResourceType> types) => types.Sum(GetValueFor);

    public Resource? GetResource(ResourceType? type) =>
        type is not null && resources.TryGetValue(type, out var held) ? held : null;

    public bool HasResource(ResourceType? type) => GetResource(type) is not null;

    public bool HasResourceAmount(Resource needed) => GetValueFor(needed.Type) >= needed.Value;

    public bool HasAllResources(ResourceCollection other)
    {
        foreach (var needed in other)
        {
            if (!HasResourceAmount(needed))
                return false;
        }

        return true;
    }

    public bool IsEmpty() => Count == 0;

    public MutableResourceCollection MutableCopy() => new(this);

    /// <summary>The same amounts in a collection that will never change.</summary>
    public ResourceCollection SafeInstance() => this is MutableResourceCollection ? new ResourceCollection(this) : this;

    /// <summary>How many times this collection can pay the cost; <see cref="int.MaxValue"/> for a cost of nothing.</summary>
    public int GetMaximumTimesOfResource(Resource? cost) =>
        cost is null || cost.Value == 0 ? int.MaxValue : GetValueFor(cost.Type) / cost.Value;

    /// <inheritdoc cref="GetMaximumTimesOfResource(Resource)"/>
    public int GetMaximumTimesOfResource(ResourceCollection? costs) =>
        costs is null || costs.IsEmpty() ? int.MaxValue : costs.Min(GetMaximumTimesOfResource);

    /// <summary>The amounts that are missing to pay the costs. Types of which there is enough are left out.</summary>
    public ResourceCollection GetMissingResourcesTo(ResourceCollection costs) =>
        new(costs.Where(cost => !HasResourceAmount(cost)).Select(cost => cost - GetResource(cost.Type)));

    public IResourceFilter CreateFilter() => ResourceFilter.On(this);

    public OrderedDictionary<ResourceType, Resource>.ValueCollection.Enumerator GetEnumerator() =>
        resources.Values.GetEnumerator();

    IEnumerator<Resource> IEnumerable<Resource>.GetEnumerator() => GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();

    public override string ToString() =>
        $"ResourceCollection ({Count}):{string.Concat(this.Select(resource => $" {resource.Type} {resource.Value}"))}";
}
