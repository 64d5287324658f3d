namespace Tessary.Platform.Injection;

/// <summary>
/// Says that the feature behind a contract is not there yet: until an installer binds the interface, a neutral object plays it,
/// and the command does nothing. Take the mark off when you bind it; anything else that is not bound is an error.
/// </summary>
[AttributeUsage(AttributeTargets.Interface | AttributeTargets.Class, Inherited = false)]
public sealed class UnbuiltAttribute : Attribute;
