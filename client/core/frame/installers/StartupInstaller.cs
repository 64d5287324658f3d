/*
 * Binds the startup classes and times itself with the tracker from the container, so
 * EngineServicesInstaller must have run before it.
 */
using Tessary.Client.Core.Phones.AdNetwork;
using Tessary.Client.Core.Phones.Attribution;

namespace Tessary.Client.Core.Frame.Installers;

/// <summary>Binds the classes that start the game once all features are installed.</summary>
public sealed class StartupInstaller : Component, IInstaller
{
    public void InstallBindings(Container container)
    {
        using var stopwatch = container.Resolve<IPerformanceTrackerService>().CreateStopwatch(nameof(StartupInstaller));
        container.Bind<IInitializable>().To<AppNetworkAttributionRegistration>();
        container.Bind<SetupAttribution>().ToSelf();
        // The second class bound to IInitializable here, next to the attribution registration
        // above.
        container.Bind<IInitializable>().To<SystemStartup>();
    }
}
