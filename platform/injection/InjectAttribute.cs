namespace Tessary.Platform.Injection;

/// <summary>
/// Marks a field that the container fills, or a method that it calls, after it has constructed an object. If a class has several
/// constructors, marks the one to use. A parameter needs the attribute only for an id.
/// </summary>
/// <remarks>
/// Fields are filled before methods are called, and members of base classes come first. A parameter with a default value is
/// optional. A <see cref="Lazy{T}"/> is resolved on first use, so that two classes can need each other.
/// </remarks>
/// <param name="id">The id of the binding to use: see <see cref="Binding.WithId"/>.</param>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Method | AttributeTargets.Constructor | AttributeTargets.Parameter)]
public sealed class InjectAttribute(string? id = null) : Attribute
{
    public string? Id => id;
}
