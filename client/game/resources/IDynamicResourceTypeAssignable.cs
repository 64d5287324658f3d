namespace Tessary.Client.Game.Resources;

public interface IDynamicResourceTypeAssignable
{
    /// <summary>Makes this placeholder stand for the given type, or for none if <paramref name="type"/> is null.</summary>
    void SetRealResourceType(ResourceType? type);
}
