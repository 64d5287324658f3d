namespace Tessary.Platform.Injection;

/// <summary>Something cannot be resolved; the message says what, for whom, and how to bind it.</summary>
public sealed class InjectionException(string message) : Exception(message);
