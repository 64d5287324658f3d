namespace Tessary.Platform.Injection;

/// <summary>
/// Marks the members that a <see cref="Container"/> uses for injection. After constructing an object, the container fills the
/// marked fields and calls the marked methods. If a class has several constructors, mark the one to use. Parameters are injected
/// without this attribute. Mark a parameter only to set an id.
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
