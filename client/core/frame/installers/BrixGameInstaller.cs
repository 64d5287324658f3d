using Tessary.Client.Engine.Device;

namespace Tessary.Client.Core.Frame.Installers;

/// <summary>
/// Installs all features of the client. Features can use the basic services of <see cref="EngineServicesInstaller"/>.
/// </summary>
public sealed class MainGameInstaller : QuorInstaller
{
    protected override IEnumerable<QuorConfigurationMapping> SetupConfigurations() =>
        FeatureParts.Find<QuorConfigurationMapping>().Where(type => type != typeof(SceneManagementConfiguration))
            .Select(type => (QuorConfigurationMapping)Activator.CreateInstance(type)!);
}

/// <summary>The component that installs all features when the main scene is loaded.</summary>
public sealed class BrixGameInstaller : Component, IInstaller
{
    public void InstallBindings(Container container)
    {
        using var stopwatch = container.Resolve<IPerformanceTrackerService>().CreateStopwatch(nameof(BrixGameInstaller));
        container.Install(new MainGameInstaller());
    }
}
