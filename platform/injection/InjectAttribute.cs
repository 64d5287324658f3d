namespace Tessary.Platform.Injection;

/// <summary>
/// Marks a field or method, of any name and visibility, that the container fills or calls after construction: fields first, then
/// methods, base class first. On a constructor it picks that one among several; on a parameter it only gives the id.
/// A parameter with a default value is optional, and a <see cref="Lazy{T}"/> is resolved on first use, which breaks cycles.
/// </summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Method | AttributeTargets.Constructor | AttributeTargets.Parameter)]
public sealed class InjectAttribute(string? id = null) : Attribute
{
    public string? Id => id;
}
