namespace Tessary.Client.Game.Resources;

/// <summary>A placeholder for a real resource type. For example, "the boosted good of quality 2" can stand for silk.</summary>
public interface IDynamicResourceTypeAssignable
{
    /// <param name="type">The real type. If null, the placeholder stands for no type.</param>
    void SetRealResourceType(ResourceType? type);
}
