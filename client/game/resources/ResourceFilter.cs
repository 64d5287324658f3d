namespace Tessary.Client.Game.Resources;

/// <summary>Selects resources from a collection. By default, all types are included.</summary>
public interface IResourceFilter
{
    /// <summary>Each call adds a type. The result contains only the added types, in this order.</summary>
    IResourceFilter IncludeType(ResourceType type);

    /// <inheritdoc cref="IncludeType"/>
    IResourceFilter IncludeTypes(params IEnumerable<ResourceType> types);

    IResourceFilter ExcludeTypes(params ResourceType[] types);

    /// <summary>Selects only amounts in this range. If there are several ranges, an amount must be in all of them.</summary>
    IResourceFilter InRange(FilterRange range);

    FilterResult Filter();
}

public sealed class ResourceFilter : IResourceFilter
{
    private readonly ResourceCollection collection;
    private List<ResourceType>? includedTypes;
    private ResourceType[] excludedTypes = [];
    private FilterRange range = new(int.MinValue, int.MaxValue);

    private ResourceFilter(ResourceCollection collection) => this.collection = collection;

    public static IResourceFilter On(ResourceCollection collection) => new ResourceFilter(collection);

    public IResourceFilter IncludeType(ResourceType type)
    {
        if (!(includedTypes ??= []).Contains(type))
            includedTypes.Add(type);
        return this;
    }

    public IResourceFilter IncludeTypes(params IEnumerable<ResourceType> types)
    {
        foreach (var type in types)
            IncludeType(type);
        return this;
    }

    public IResourceFilter ExcludeTypes(params ResourceType[] types)
    {
        excludedTypes = [.. excludedTypes, .. types];
        return this;
    }

    public IResourceFilter InRange(FilterRange range)
    {
        this.range = new(Math.Max(this.range.Minimum, range.Minimum), Math.Min(this.range.Maximum, range.Maximum));
        return this;
    }

    public FilterResult Filter()
    {
        var candidates = includedTypes?.Select(collection.GetResource).OfType<Resource>() ?? collection;
        return new FilterResult([.. candidates.Where(held => range.IsInRange(held.Value) && !excludedTypes.Contains(held.Type))]);
    }
}
