namespace Tessary.Platform.Injection;

/// <summary>
/// Every instance that is bound to this interface gets a <see cref="Tick"/> call in each frame, when components are updated. The
/// calls begin after those of <see cref="IInitializable"/>.
/// </summary>
public interface ITickable
{
    void Tick();
}
