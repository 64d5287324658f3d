namespace Tessary.Platform.Templates;

/// <summary>
/// Marks a field or property, of any visibility, that templates can set. By default, a member that holds nodes or components gets
/// them from the node that has the same name as the member. It is an error if a non-nullable node, component or asset is left
/// without a value.
/// </summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property)]
public sealed class WiredAttribute : Attribute;
