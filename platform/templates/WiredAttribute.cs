namespace Tessary.Platform.Templates;

/// <summary>
/// Marks a field or property, of any visibility, that templates fill. One that holds a node, a component or a list of them finds
/// the node of its own name by itself. It is an error if a non-nullable node, component or asset is left without a value.
/// </summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property)]
public sealed class WiredAttribute : Attribute;
