/*
 * Prepares the static helpers first, then binds the engine-level services, and finally installs
 * scene management and runs two more static setups. The performance tracker and the background
 * worker are created by hand and bound as instances, so that users of the container get the very
 * objects made here. The screen mask, loading blocker and dialog background come from the wired
 * templates.
 */
using Tessary.Client.Core.Frame.Devices;
using Tessary.Client.Engine.Cameras;
using Tessary.Client.Engine.Device;
using Tessary.Client.Engine.Input;
using Tessary.Client.Engine.Ui;
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Dialogs.Conditions;
using Tessary.Client.Engine.Ui.Dialogs.Windows;
using Tessary.Client.Engine.Ui.Masks;

namespace Tessary.Client.Core.Frame.Installers;

/// <summary>Runs routines that a logout does not stop.</summary>
public interface IPersistentCoroutineService : ICoroutineService;

public sealed class PersistentCoroutineService : CoroutineService, IPersistentCoroutineService
{
    /// <summary>
    /// Keeps the node when scenes are replaced, since routines that run on it would otherwise end
    /// with its scene.
    /// </summary>
    protected override void OnStart() => Node.KeepAcrossScenes();
}

/// <summary>
/// Binds the basic services that features use. Runs before the other installers, which need its performance tracker.
/// </summary>
public sealed class EngineServicesInstaller : Component, IInstaller
{
    [Wired] private readonly Template screenMask = null!;
    [Wired] private readonly Template windowBackground = null!;
    [Wired] private readonly Template loadingBlocker = null!;

    public void InstallBindings(Container container)
    {
        // Created directly, because the container cannot supply a tracker until the binding below,
        // and the stopwatch must already cover the static setup.
        var performance = new DummyPerformanceTracker();
        using var stopwatch = performance.CreateStopwatch(nameof(EngineServicesInstaller));
        SceneLoadUtil.Initialize(container);
        DialogHelper.Initialize(container);
        CommonTabDataProvider.InitContainer(container);
        MainThreadQueueService.Initialize();
        var worker = new BackgroundThreadQueueService(
            new SingleThreadBackgroundExecutor(System.Threading.ThreadPriority.Highest));
        CoreLogger.AddHandler(new CoreLoggerEngineHandler());

        // Keep the order: non-lazy services are created in the order in which they are bound.
        container.Bind<IMainThreadChecker>().To<MainThreadChecker>().NonLazy();
        container.Bind<IDeviceInfoDataProvider>().To<DeviceInfoDataProvider>();
        container.Bind<IPerformanceTrackerService>().ToInstance(performance);
        container.Bind<IPersistentCoroutineService>().To<PersistentCoroutineService>();
        // The interface that a class asks for selects its runner: the binding above gives the one
        // whose node is kept across scenes, this one the base class.
        container.Bind<ICoroutineService>().To<CoroutineService>();
        container.Bind<IBackgroundThreadQueueService>().ToInstance(worker);
        container.Bind<EventSystem>().ToInstance(Stage.Get<EventSystem>());
        container.Bind<IQuorStandaloneInputModule>().To<QuorStandaloneInputModule>().NonLazy();
        container.Bind<TouchManager>().ToSelf().NonLazy();
        container.Bind<IInputController>().To<PointerInputController>();
        container.Bind<IScreenMask>().ToTemplate(screenMask);
        container.Bind<ReplacementCamera>().ToSelf().NonLazy();
        container.Bind<ILoadingBlocker>().ToTemplate(loadingBlocker);
        container.Bind<DialogBackgroundMediator>().ToTemplate(windowBackground).NonLazy();
        // Installed directly, so that its bindings are in place before the later installers run.
        new SceneManagementConfiguration().Install(container);
        InstallIdHelper.Setup();
        HighlightAsFormatted.StartScanning();
    }
}
