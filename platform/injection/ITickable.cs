namespace Tessary.Platform.Injection;

/// <summary>Whatever is bound to this is called with the updates of every frame, after the initializables.</summary>
public interface ITickable
{
    void Tick();
}
