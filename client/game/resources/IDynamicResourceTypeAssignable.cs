namespace Tessary.Client.Game.Resources;

/// <summary>A resource type that is a placeholder for a real type, such as "the boosted good of quality 2".</summary>
public interface IDynamicResourceTypeAssignable
{
    /// <param name="type">The real type. If null, the placeholder stands for no type.</param>
    void SetRealResourceType(ResourceType? type);
}
