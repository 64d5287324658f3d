using Tessary.Client.Core.Phones.AdNetwork;
using Tessary.Client.Core.Phones.Attribution;

namespace Tessary.Client.Core.Frame.Installers;

/// <summary>Binds what runs once the container is complete.</summary>
public sealed class StartupInstaller : Component, IInstaller
{
    public void InstallBindings(Container container)
    {
        using var stopwatch = container.Resolve<IPerformanceTrackerService>().CreateStopwatch(nameof(StartupInstaller));
        container.Bind<IInitializable>().To<AppNetworkAttributionRegistration>();
        container.Bind<SetupAttribution>().ToSelf();
        container.Bind<IInitializable>().To<SystemStartup>();
    }
}
