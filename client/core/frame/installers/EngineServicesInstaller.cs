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
    protected override void OnStart() => Node.KeepAcrossScenes();
}

/// <summary>
/// Binds what stands between the features and the platform. Runs first: the other installers need its stopwatches.
/// </summary>
public sealed class EngineServicesInstaller : Component, IInstaller
{
    [Wired] private readonly Template screenMask = null!;
    [Wired] private readonly Template windowBackground = null!;
    [Wired] private readonly Template loadingBlocker = null!;

    public void InstallBindings(Container container)
    {
        var performance = new DummyPerformanceTracker();
        using var stopwatch = performance.CreateStopwatch(nameof(EngineServicesInstaller));
        SceneLoadUtil.Initialize(container);
        DialogHelper.Initialize(container);
        CommonTabDataProvider.InitContainer(container);
        MainThreadQueueService.Initialize();
        var worker = new BackgroundThreadQueueService(
            new SingleThreadBackgroundExecutor(System.Threading.ThreadPriority.Highest));
        CoreLogger.AddHandler(new CoreLoggerEngineHandler());

        // The numbers are places in the whole order; a service joins at its own.
        container.Bind<IMainThreadChecker>().To<MainThreadChecker>().NonLazy(); // 0
        container.Bind<IDeviceInfoDataProvider>().To<DeviceInfoDataProvider>(); // 1
        container.Bind<IPerformanceTrackerService>().ToInstance(performance); // 2
        container.Bind<IPersistentCoroutineService>().To<PersistentCoroutineService>(); // 3
        container.Bind<ICoroutineService>().To<CoroutineService>(); // 4
        container.Bind<IBackgroundThreadQueueService>().ToInstance(worker); // 5
        container.Bind<EventSystem>().ToInstance(Stage.Get<EventSystem>()); // 7
        container.Bind<IQuorStandaloneInputModule>().To<QuorStandaloneInputModule>().NonLazy(); // 8
        container.Bind<TouchManager>().ToSelf().NonLazy(); // 9
        container.Bind<IInputController>().To<PointerInputController>(); // 10
        container.Bind<IScreenMask>().ToTemplate(screenMask); // 11
        container.Bind<ReplacementCamera>().ToSelf().NonLazy(); // 12
        container.Bind<ILoadingBlocker>().ToTemplate(loadingBlocker); // 13
        container.Bind<DialogBackgroundMediator>().ToTemplate(windowBackground).NonLazy(); // 15
        new SceneManagementConfiguration().Install(container);
        InstallIdHelper.Setup();
        HighlightAsFormatted.StartScanning();
    }
}
