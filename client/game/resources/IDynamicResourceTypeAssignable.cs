namespace Tessary.Client.Game.Resources;

public interface IDynamicResourceTypeAssignable
{
    /// <summary>Null gives the placeholder its own name back.</summary>
    void SetRealResourceType(ResourceType? type);
}
