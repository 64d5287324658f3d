namespace Tessary.Client.Core.Frame.Installers;

/// <summary>Every feature of the client, each at its <see cref="PlaceAttribute">place</see>.</summary>
public sealed class MainGameInstaller : QuorInstaller
{
    protected override IEnumerable<QuorConfigurationMapping> SetupConfigurations() =>
        PlaceAttribute.Find<QuorConfigurationMapping>().Select(type => (QuorConfigurationMapping)Activator.CreateInstance(type)!);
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
