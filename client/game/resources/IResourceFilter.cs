namespace Tessary.Client.Game.Resources;

/// <summary>Selects from a collection. Without an included kind, all kinds pass that are not excluded.</summary>
public interface IResourceFilter
{
    /// <summary>The result follows the order in which kinds were included.</summary>
    IResourceFilter IncludeType(ResourceType type);

    /// <inheritdoc cref="IncludeType"/>
    IResourceFilter IncludeTypes(params IEnumerable<ResourceType> types);

    IResourceFilter ExcludeTypes(params ResourceType[] types);

    /// <summary>An amount must lie in every range given.</summary>
    IResourceFilter InRange(FilterRange range);

    FilterResult Filter();
}
