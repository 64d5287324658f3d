namespace Tessary.Platform.Templates;

/// <summary>
/// Marks a component's method that templates and animations may call by name. They cannot call any other method.
/// </summary>
[AttributeUsage(AttributeTargets.Method)]
public sealed class CallableAttribute : Attribute;
