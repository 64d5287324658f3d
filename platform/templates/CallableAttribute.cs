namespace Tessary.Platform.Templates;

/// <summary>Marks a component's method that templates and animations may call by name. No other method can be.</summary>
[AttributeUsage(AttributeTargets.Method)]
public sealed class CallableAttribute : Attribute;
