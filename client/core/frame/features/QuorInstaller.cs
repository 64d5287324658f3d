namespace Tessary.Client.Core.Frame.Features;

/// <summary>
/// Installs the mappings that <see cref="SetupConfigurations"/> returns, in that order. Each mapping can use the bindings of
/// earlier mappings.
/// </summary>
public abstract class QuorInstaller : IInstaller
{
    public void InstallBindings(Container container)
    {
        foreach (var mapping in SetupConfigurations())
            mapping.Install(container);
    }

    protected abstract IEnumerable<QuorConfigurationMapping> SetupConfigurations();
}
