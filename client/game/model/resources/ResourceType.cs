/*
 * Wraps a resource's name. Equality isn't overridden, so instances compare by reference, and a
 * second one named "culture" would not equal CULTURE.
 */
namespace Tessary.Client.Game.Model.Resources;

/// <summary>A kind of resource.</summary>
public sealed class ResourceType
{
    public static readonly ResourceType CULTURE = new("culture");

    private readonly string name;

    private ResourceType(string name) => this.name = name;

    public override string ToString() => name;
}
