using Tessary.Api.Records;

namespace Tessary.Client.Game.Resources;

/// <summary>Turns the server's record of amounts into a collection in display order. Works on any thread.</summary>
public sealed class ResourceCollectionBuilder
{
    private CityResourceVO? vo;
    private int minValue = int.MinValue;
    private ResourceType[] excludeResourcesTypes = [];

    public static ResourceCollectionBuilder Init() => new();

    /// <summary>Converts the whole record. Null gives an empty collection.</summary>
    public static ResourceCollection From(CityResourceVO? vo) => Init().WithVO(vo).Build();

    /// <summary>Sets the display order for all collections that are built from now on.</summary>
    public static void SetResourceTypeOrder(ResourceType[] order) =>
        Stage.Current.Get<DisplayOrder>().Compare = new ResourceComparer(order).Compare;

    public ResourceCollectionBuilder WithVO(CityResourceVO? record)
    {
        vo = record;
        return this;
    }

    /// <summary>
    /// Leaves out amounts below <paramref name="minimum"/>. Does not apply to the knowledge points in
    /// <see cref="CityResourceVO.strategy_points"/>.
    /// </summary>
    public ResourceCollectionBuilder WithMinValue(int minimum)
    {
        minValue = minimum;
        return this;
    }

    public ResourceCollectionBuilder ExcludeResourcesTypes(params ResourceType[] types)
    {
        excludeResourcesTypes = types;
        return this;
    }

    public ResourceCollection Build() =>
        (vo?.resources?.Count > 0 || vo?.strategy_points is not null) && BuildMutable() is { Count: > 0 } built
            ? built
            : ResourceCollection.EMPTY_COLLECTION;

    public MutableResourceCollection BuildMutable()
    {
        var amounts = new List<Resource>(vo?.resources?.Count ?? 0);
        foreach (var (name, value) in vo?.resources ?? [])
        {
            if (value >= minValue && ResourceType.GetResourceTypeForString(name) is { } type)
                amounts.Add(new Resource(type, value));
        }

        if (Stage.Current.Get<DisplayOrder>().Compare is { } compare)
            InsertionSorter.Sort(amounts, compare);
        var result = new MutableResourceCollection(amounts.Count + (vo?.strategy_points is null ? 0 : 1));
        if (vo?.strategy_points is { } points)
            result.SetValueFor(ResourceType.KNOWLEDGE_POINTS, points.currentSP);
        foreach (var amount in amounts)
            result.Set(amount);
        foreach (var type in excludeResourcesTypes)
            result.RemoveResource(type);
        return result;
    }

    private sealed class DisplayOrder
    {
        public volatile Comparison<Resource>? Compare;
    }
}
