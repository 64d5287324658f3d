namespace Tessary.Client.Core.Frame.Features;

/// <summary>Installs a list of mappings, first to last, so that each may rely on those before it.</summary>
public abstract class QuorInstaller : IInstaller
{
    public void InstallBindings(Container container)
    {
        foreach (var mapping in SetupConfigurations())
            mapping.Install(container);
    }

    protected abstract IEnumerable<QuorConfigurationMapping> SetupConfigurations();
}
