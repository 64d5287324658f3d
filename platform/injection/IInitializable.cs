namespace Tessary.Platform.Injection;

/// <summary>
/// An object that is bound to this interface gets one <see cref="Initialize"/> call at the start, after all non-lazy instances
/// were created. The calls come in the order of the bindings.
/// </summary>
public interface IInitializable
{
    void Initialize();
}
