namespace Tessary.Client.Game.Resources;

/// <summary>Sorts resources in the order of a list of types. Resources whose type is not in the list come last.</summary>
public sealed class ResourceComparer : IComparer<Resource>
{
    private readonly Dictionary<ResourceType, int> order = [];

    public ResourceComparer(IEnumerable<ResourceType> types)
    {
        foreach (var (index, type) in types.Index())
            order.TryAdd(type, index);
    }

    public IReadOnlyDictionary<ResourceType, int> Order => order;

    public int Compare(Resource? x, Resource? y) => PlaceOf(x).CompareTo(PlaceOf(y));

    private int PlaceOf(Resource? resource) =>
        resource is not null && order.TryGetValue(resource.Type, out var at) ? at : int.MaxValue;
}
