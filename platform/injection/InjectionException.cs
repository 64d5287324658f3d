namespace Tessary.Platform.Injection;

/// <summary>
/// Thrown if the container cannot provide an object. The message names the classes involved and says what is wrong.
/// </summary>
public sealed class InjectionException(string message) : Exception(message);
