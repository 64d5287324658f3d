using Tessary.Client.Engine.Device;

namespace Tessary.Client.Core.Frame.Installers;

/// <summary>Every feature of the client. The engine's own services are there before.</summary>
public sealed class MainGameInstaller : QuorInstaller
{
    protected override IEnumerable<QuorConfigurationMapping> SetupConfigurations() =>
        FeatureParts.Find<QuorConfigurationMapping>().Where(type => type != typeof(SceneManagementConfiguration))
            .Select(type => (QuorConfigurationMapping)Activator.CreateInstance(type)!);
}

/// <summary>Installs the features.</summary>
public sealed class BrixGameInstaller : Component, IInstaller
{
    public void InstallBindings(Container container)
    {
        using var stopwatch = container.Resolve<IPerformanceTrackerService>().CreateStopwatch(nameof(BrixGameInstaller));
        container.Install(new MainGameInstaller());
    }
}
