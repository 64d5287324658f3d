/*
 * Starts the game when Initialize is called: it tracks the first startup step, then starts the
 * account controller, and last the download in background mode, with a stopwatch around it all.
 */
using Tessary.Client.Core.Accounts;
using Tessary.Client.Core.Content.Downloads;
using Tessary.Client.Core.Frame.Tracking.Funnel;

namespace Tessary.Client.Core.Frame.Installers;

/// <summary>Opens the first game state and starts downloading the asset manifests.</summary>
public sealed class SystemStartup(
    IAccountController accountController,
    IQuorAssetDownloadManager downloadManager,
    TrackStartupStepCommand trackStep,
    GameStateChangedSignal stateChanged,
    IPerformanceTrackerService performance) : IInitializable
{
    public void Initialize()
    {
        using var stopwatch = performance.CreateStopwatch(nameof(SystemStartup));
        trackStep.Execute(StartupTrackingStep.AppStarted);
        // Must come before Startup, so that a state change fired during that call already clears
        // the backdrop.
        stateChanged.Listen(_ => Stage.Current.Get<Renderer>().Backdrop = null);
        accountController.Startup();
        downloadManager.StartDownloading(DownloadBehavior.Background);
    }
}
