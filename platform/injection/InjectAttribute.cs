namespace Tessary.Platform.Injection;

/// <summary>
/// Marks a field that the container fills, or a method that it calls, after it has constructed an object. Fields are filled
/// before methods are called, and members of base classes come first. On a constructor, the attribute chooses that constructor if
/// the class has several. On a parameter, it only sets the id. A parameter with a default value is optional. A
/// <see cref="Lazy{T}"/> is resolved on first use, so that two classes can need each other.
/// </summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Method | AttributeTargets.Constructor | AttributeTargets.Parameter)]
public sealed class InjectAttribute(string? id = null) : Attribute
{
    public string? Id => id;
}
