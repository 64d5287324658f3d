namespace Tessary.Client.Core.Frame.Features;

/// <summary>Installs mappings in the order of their list, so that each mapping can use the bindings of earlier ones.</summary>
public abstract class QuorInstaller : IInstaller
{
    public void InstallBindings(Container container)
    {
        foreach (var mapping in SetupConfigurations())
            mapping.Install(container);
    }

    protected abstract IEnumerable<QuorConfigurationMapping> SetupConfigurations();
}
