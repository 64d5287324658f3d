namespace Tessary.Platform.Injection;

/// <summary>Every instance that is bound to this is called once, in binding order, after all non-lazy instances exist.</summary>
public interface IInitializable
{
    void Initialize();
}
