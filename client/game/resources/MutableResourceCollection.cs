namespace Tessary.Client.Game.Resources;

/// <summary>A collection whose amounts can be changed. Subtracting can make an amount negative.</summary>
public sealed class MutableResourceCollection : ResourceCollection
{
    public MutableResourceCollection(int capacity = 0) : base(capacity)
    {
    }

    public MutableResourceCollection(params IEnumerable<Resource> amounts) : base(amounts)
    {
    }

    public void AddTo(ResourceType type, int value) => SetValueFor(type, GetValueFor(type) + value);

    public void AddResource(Resource resource) => AddTo(resource.Type, resource.Value);

    public void Add(ResourceCollection other) => other.Values.ForEach(AddResource);

    public void SubtractFrom(ResourceType type, int value) => AddTo(type, -value);

    public void SubtractResource(Resource resource) => AddTo(resource.Type, -resource.Value);

    public void Subtract(ResourceCollection other) => other.Values.ForEach(SubtractResource);

    public void SetValueFor(ResourceType type, int value) => Set(new Resource(type, value));

    public void Set(Resource resource) => resources[resource.Type] = resource;

    /// <summary>
    /// Copies all amounts from <paramref name="other"/> into this collection. Amounts of other types stay the same.
    /// </summary>
    public void UpdateValuesFrom(ResourceCollection other) => other.Values.ForEach(Set);

    /// <summary>Rounds up.</summary>
    public void Multiply(float factor) => Values.ForEach(resource => Set(resource * factor));

    public void RemoveResource(ResourceType type) => resources.Remove(type);

    public void Clear() => resources.Clear();
}
