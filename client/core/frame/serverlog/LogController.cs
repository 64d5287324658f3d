/*
 * Turns commands into requests for the server's log. Each record goes through
 * ProcessBackendRequest, which sends it at once or, before the start-up data has been processed,
 * puts it in requestQueue; OnStartupProcessed later sends that queue as one message. Tutorial
 * steps first wait in tutorialSteps for a network connection and then take the same path, so
 * before start-up is done they can be in either list. For that reason Invalidate clears them from
 * both.
 */
using Tessary.Api;
using Tessary.Api.Records;
using Tessary.Api.Services;
using Tessary.Client.Core.Communication;
using Tessary.Client.Core.Content;
using Tessary.Client.Core.Content.Downloads;
using Tessary.Client.Core.Frame.Network;
using Tessary.Client.Core.Frame.Startup;
using Tessary.Client.Core.Frame.Tracking.Funnel;

namespace Tessary.Client.Core.Frame.ServerLog;

/// <summary>
/// Reports what happens on the client to the server's log. Records are queued until the start-up data has been processed. If a
/// record is lost, it is not sent again.
/// </summary>
public sealed class LogController(
    IStartupModelDataProvider startup,
    INetworkConnection network,
    CityStartupProcessedSignal startupProcessed,
    NetworkConnectionEstablishedSignal connectionEstablished) : QuorController
{
    /// <summary>
    /// Without retries and popups, a record that fails to arrive does not disturb the player.
    /// </summary>
    private static readonly BaseBackendRequestSettings FIRE_AND_FORGET_SETTINGS =
        new(numberOfSilentRetries: 0, shouldShowFatalPopup: false, shouldShowSoftExceptionPopup: false);

    /// <summary>
    /// Holds records in the order they were made until OnStartupProcessed sends them.
    /// </summary>
    private readonly List<ServerRequest> requestQueue = [];
    /// <summary>
    /// Holds the steps reached without a connection; SendTutorialSteps empties it.
    /// </summary>
    private readonly List<TutorialStepVO> tutorialSteps = [];

    public void LogGameLogin(int loadingTime) => ProcessBackendRequest(new RequestLogServiceLogGameLogin(loadingTime));

    public void LogAppLifecycle(AppLifecycleState state) =>
        ProcessBackendRequest(new RequestLogServiceTrackAppLifeCycle(state.ToString()));

    public void LogDownloadStart(DownloadCategory category, int size) =>
        ProcessBackendRequest(new RequestLogServiceTrackDownloadStartSize(category.ToString(), size));

    public void LogDownloadFinish(DownloadCategory category, int retries, int elapsedTime, int size) =>
        ProcessBackendRequest(new RequestLogServiceTrackDownloadFinishSize(category.ToString(), retries, elapsedTime, size));

    public void LogDownloadStop(DownloadCategory category, DownloadStopReason reason, int size) =>
        ProcessBackendRequest(new RequestLogServiceTrackDownloadStopSize(category.ToString(), reason.ToString(), size));

    public void LogStartupStep(StartupTrackingStep step) =>
        ProcessBackendRequest(new RequestLogServiceTrackGameStartup(step.Name));

    public void LogRatingScreen(string action) => ProcessBackendRequest(new RequestLogServiceTrackRatingScreen(action));

    public void LogWindowOpen(string window) => ProcessBackendRequest(new RequestLogServiceTrackEventWindowOpen(window));

    /// <summary>
    /// Also the target of LogToServerCommand, so the queue can hold requests that were built
    /// outside this class.
    /// </summary>
    public void ProcessBackendRequest(ServerRequest request)
    {
        if (startup.IsStartupProcessed)
            MessageBus.SendBackendMessage(FIRE_AND_FORGET_SETTINGS, request);
        else
            requestQueue.Add(request);
    }

    public void LogTutorialStep(string step)
    {
        // The time is taken when the step is reached, in Unix seconds, so a step that waits for a
        // connection still carries its own time.
        tutorialSteps.Add(new() { timestamp = (int)Stage.Current.Time.Clock.GetUtcNow().ToUnixTimeSeconds(), step = step });
        SendTutorialSteps();
    }

    /// <summary>
    /// The files are measured on a background thread, but this callback runs on the main thread, so
    /// it does not touch requestQueue from a second thread. If no size can be found, no record is
    /// made.
    /// </summary>
    public void LogInstallSizeAndFreeSpace() => InstalledSize.Measure((installed, free) =>
    {
        ProcessBackendRequest(new RequestLogServiceTrackInstallSize(installed, free));
        ErrorTracking.Log($"Freespace on disk: {free} MB, space occupied by tessary: {installed} MB");
    });

    protected override void SubscribeToBus()
    {
        Subscribe(startupProcessed, OnStartupProcessed);
        // Sends the steps that were kept while there was no connection.
        Subscribe(connectionEstablished, _ => SendTutorialSteps());
    }

    // Drops the unsent tutorial steps, which would count for the player who logs in next.
    protected override void Invalidate()
    {
        tutorialSteps.Clear();
        // Steps that were passed on before start-up was done have left tutorialSteps and sit here
        // as requests. Other kinds of records stay queued.
        requestQueue.RemoveAll(request => request is RequestTutorialServiceStep);
    }

    private void OnStartupProcessed()
    {
        // An empty queue sends no message. The spread copies the requests, so clearing the queue
        // afterwards does not empty the message.
        if (requestQueue.Count > 0)
            MessageBus.SendBackendMessage(FIRE_AND_FORGET_SETTINGS, [.. requestQueue]);
        requestQueue.Clear();
    }

    private void SendTutorialSteps()
    {
        // Runs after each new step and whenever a connection is established. Without a connection
        // the steps simply stay in the list for the next call.
        if (!network.HasNetworkConnection || tutorialSteps.Count == 0)
            return;
        // Sends all waiting steps in one request: three steps reached offline become one request
        // with three entries. They are copied because the list is cleared next, while the request
        // may still wait in requestQueue.
        ProcessBackendRequest(new RequestTutorialServiceStep([.. tutorialSteps]));
        tutorialSteps.Clear();
    }
}
