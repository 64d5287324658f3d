namespace Tessary.Platform.Injection;

/// <summary>
/// An object that is bound to this interface gets a <see cref="Tick"/> call in each frame, when components are updated. The first
/// call comes after all <see cref="IInitializable"/> objects were initialized.
/// </summary>
public interface ITickable
{
    void Tick();
}
