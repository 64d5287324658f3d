namespace Tessary.Client.Core.Frame.Installers;

/// <summary>Installs the features.</summary>
public sealed class BrixGameInstaller : Component, IInstaller
{
    public void InstallBindings(Container container)
    {
        using var stopwatch = container.Resolve<IPerformanceTrackerService>().CreateStopwatch(nameof(BrixGameInstaller));
        container.Install(new MainGameInstaller());
    }
}
