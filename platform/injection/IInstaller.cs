namespace Tessary.Platform.Injection;

/// <summary>Adds bindings to a container. An installer can already get objects that earlier installers have bound.</summary>
public interface IInstaller
{
    void InstallBindings(Container container);
}
