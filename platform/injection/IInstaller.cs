namespace Tessary.Platform.Injection;

/// <summary>Adds bindings to a container. It may resolve what was bound before it.</summary>
public interface IInstaller
{
    void InstallBindings(Container container);
}
