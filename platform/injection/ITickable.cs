namespace Tessary.Platform.Injection;

/// <summary>Every instance that is bound to this is called with the updates of every frame, after the initializables.</summary>
public interface ITickable
{
    void Tick();
}
