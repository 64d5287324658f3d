/*
 * Drives the download screen by polling and by signals. OnStart begins a tick every half second,
 * on which CheckDownloadStatus asks the data provider for the state and then updates the texts,
 * restarts a stalled download or finishes. The signals subscribed in Initialize report lost
 * connections and can also finish the screen. Both ways end in OnDownloadFinished, where
 * isFinished lets only the first call through. Losing the network stops the tick; a usable
 * network, or the player's consent in DownloadPopups, starts it again.
 */
using Tessary.Client.Core.Content.Downloads;
using Tessary.Client.Core.Content.Inventory;
using Tessary.Client.Core.Frame.Network;
using Tessary.Client.Core.Frame.ServerLog;
using Tessary.Client.Engine.Ui.Progress;

namespace Tessary.Client.Core.Content.DownloadScreen;

/// <summary>
/// GetState tests the waiting states in order: manifests, then asset providers, then required
/// files. Completed remains when nothing is left to wait for, or as soon as manifests and providers
/// are ready if the download runs in the background.
/// </summary>
public enum DownloadMediatorState
{
    Completed,
    WaitForDownloadedManifest,
    WaitForServerAssets,
    WaitForDownloadFinish,
}

/// <summary>
/// The download screen. Shows the progress of the foreground download, and opens the city when the download is complete.
/// </summary>
public sealed class DownloadMediator : SceneObjectWithSignalSubscriber
{
    private const float DOWNLOAD_STATUS_UPDATE_FREQUENCY = 0.5f;
    private const float TIME_UNTIL_DOWNLOAD_STATUS_IS_SHOWN = 2, TIME_UNTIL_NO_CONNECTION_ICON_IS_SHOWN = 2;
    private const int SortingOrder = 5750;

    [Wired] private readonly Canvas rootCanvas = null!;
    [Wired] private readonly Text downloadInfoText = null!, downloadSizeInfoText = null!, progressBarTextField = null!;
    [Wired] private readonly ProgressBar progressBar = null!;
    [Wired] private readonly Node noConnection = null!;

    [Inject] private readonly IDownloadMediatorDataProvider data = null!;
    [Inject] private readonly IAssetDownloadStatusDataProvider status = null!;
    [Inject] private readonly IQuorAssetDownloadManager downloadManager = null!;
    [Inject] private readonly IInterruptedVisit visit = null!;
    [Inject] private readonly OpenGameStateCommand openGameState = null!;
    [Inject] private readonly TrackDownloadStartCommand trackStart = null!;
    [Inject] private readonly TrackDownloadFinishCommand trackFinish = null!;

    private DownloadPopups? popups;
    private DelayedCall? downloadCheckTick, delayedStatusInfoCall, delayedIconCall;
    private long initialCurrentDownloadedSize;
    private bool isFinished;

    protected override void OnStart()
    {
        rootCanvas.SortingOrder = SortingOrder;
        ShowDetails(size: false, time: false);
        downloadSizeInfoText.Text = progressBarTextField.Text = "";
        // The signals are subscribed during injection, so the download can finish before this
        // method runs. Going on would overwrite the final text and track a start after the finish.
        if (isFinished)
            return;
        UpdateInfo(this._("MOBILE_28|Downloading assets..."));
        trackStart.Execute(DownloadCategory.download_screen, status.TotalSize.RoundBytesToMegaBytesAsInt());
        StartDownloadStatusUpdate();
        popups = Container.Create<DownloadPopups>();
        popups.Begin(onCellularAllowed: StartDownloadStatusUpdate);
    }

    protected override void OnDestroy()
    {
        base.OnDestroy();
        popups?.Dispose();
        StopDownloadStatusUpdate();
        // StopDownloadStatusUpdate does not cover this call, which would otherwise touch the icon
        // after the screen is gone.
        GameClock.RemoveDelayedCall(delayedIconCall);
    }

    [Inject]
    private void Initialize(
        NetworkReachabilityChangedSignal networkChanged,
        SingleAssetFileDownloadedSignal fileStored,
        SingleAssetDownloadFailedSignal fileFailed,
        AssetsDownloadedSignal assetsDownloaded)
    {
        Subscribe(networkChanged, OnNetworkChanged);
        Subscribe(fileStored, _ => HideConnectionIcon());
        Subscribe(fileFailed, _ => ShowConnectionIconSoon());
        Subscribe(assetsDownloaded, (_, isAborted) => OnDownloadFinished(isAborted));
    }

    private void UpdateInfo(string text) => downloadInfoText.Text = text;

    private void ShowDetails(bool size, bool time)
    {
        downloadSizeInfoText.Node.SetActive(size);
        progressBarTextField.Node.SetActive(time);
    }

    private void StartDownloadStatusUpdate()
    {
        // Restarting is allowed at any time, so the old calls are removed first; otherwise two
        // ticks would run side by side.
        StopDownloadStatusUpdate();
        // A network change or a late consent can still arrive after the finish and must not revive
        // the tick.
        if (isFinished)
            return;
        delayedStatusInfoCall =
            GameClock.DelayCall(() => ShowDetails(size: true, time: true), TIME_UNTIL_DOWNLOAD_STATUS_IS_SHOWN);
        downloadCheckTick = GameClock.DelayCall(CheckDownloadStatus, DOWNLOAD_STATUS_UPDATE_FREQUENCY, once: false);
    }

    private void StopDownloadStatusUpdate()
    {
        GameClock.RemoveDelayedCall(delayedStatusInfoCall);
        GameClock.RemoveDelayedCall(downloadCheckTick);
    }

    private void CheckDownloadStatus()
    {
        switch (data.GetState())
        {
            case DownloadMediatorState.Completed:
                TagLog.Log<Tags.Assets.Download>("DownloadMediator | Completed");
                OnDownloadFinished(isAborted: false);
                break;
            case DownloadMediatorState.WaitForDownloadedManifest:
                UpdateInfo(this._("MOBILE_192|Looking for new buildings..."));
                break;
            case DownloadMediatorState.WaitForServerAssets:
                UpdateInfo(this._("DOWNLOADER|Processing data"));
                break;
            case DownloadMediatorState.WaitForDownloadFinish when !status.IsDownloadInProgress():
                // No download is running, but a required file is missing. This happens if the cleanup has deleted an empty file
                // from the cache since the download started.
                downloadManager.StartDownloading(DownloadBehavior.Foreground);
                break;
            // Reached in WaitForDownloadFinish while a download is running, since the guarded case
            // above takes the stalled one.
            default:
                UpdateInfo(this._("MOBILE_28|Downloading assets..."));
                UpdateProgress();
                break;
        }
    }

    private void UpdateProgress()
    {
        // Zero means that no baseline has been taken yet. Later ticks measure progress against it:
        // with a baseline of 20 MB, 40 MB of 100 MB present and 10 seconds elapsed, the estimate
        // is 10 * (80 / 20) - 10 = 30 seconds. On the tick that sets the baseline the divisor is
        // 0, so the provider returns an empty text.
        if (initialCurrentDownloadedSize == 0)
            initialCurrentDownloadedSize = status.CurrentSize;
        downloadSizeInfoText.Text = data.GetFormattedStatusInfo(status.CurrentSize, status.TotalSize);
        progressBar.MaxValue = status.TotalSize;
        progressBar.Value = status.CurrentSize;
        if (status.State == DownloaderState.Running)
            progressBarTextField.Text = data.GetFormattedRemainingTime(initialCurrentDownloadedSize);
    }

    private void OnDownloadFinished(bool isAborted)
    {
        // The tick and AssetsDownloadedSignal can both report the end, but tracking and the change
        // of game state must happen once.
        if (isFinished)
            return;
        isFinished = true;
        StopDownloadStatusUpdate();
        ShowDetails(size: false, time: false);
        UpdateInfo(isAborted ? this._("Aborted") : this._("Done"));
        // A start time of 0 means there is no duration to measure, so 0 seconds and an unknown
        // size are tracked.
        var (seconds, megabytes) = status.StartTime == 0
            ? (0, TrackDownloadStartCommand.SIZE_UNKNOWN)
            : ((int)status.GetElapsedTime(), status.CurrentSize.RoundBytesToMegaBytesAsInt());
        trackFinish.Execute(DownloadCategory.download_screen, 0, seconds, megabytes);
        // An aborted download is tracked too, but the player stays on this screen.
        if (isAborted)
            return;
        // MaxValue is assigned before Value, which shows a full bar even if no tick has set the
        // sizes.
        progressBar.Value = progressBar.MaxValue = 1;
        openGameState.Execute(visit.IsUnderWay ? GameStateId.Visiting : GameStateId.City);
    }

    private void OnNetworkChanged(NetworkReachability reachability)
    {
        if (reachability == NetworkReachability.NotReachable)
        {
            // This also cancels the pending call that would show the remaining time again, which
            // means nothing without a connection.
            StopDownloadStatusUpdate();
            ShowDetails(size: true, time: false);
            ShowConnectionIconSoon();
            return;
        }

        HideConnectionIcon();
        // False on a cellular network without consent. DownloadPopups then asks the player, and
        // restarts the tick through its callback.
        if (data.ShouldStartDownloadStatusUpdate(reachability))
            StartDownloadStatusUpdate();
    }

    // Shows the icon after two seconds, or immediately at the second failure in a row. A success in the meantime prevents this.
    private void ShowConnectionIconSoon()
    {
        // The field stays set after the call has run, until HideConnectionIcon clears it. Only
        // then does the next failure get the full delay again.
        if (delayedIconCall is null)
            delayedIconCall = GameClock.DelayCall(() => noConnection.SetActive(true), TIME_UNTIL_NO_CONNECTION_ICON_IS_SHOWN);
        else
            noConnection.SetActive(true);
    }

    private void HideConnectionIcon()
    {
        GameClock.RemoveDelayedCall(delayedIconCall);
        delayedIconCall = null;
        noConnection.SetActive(false);
    }
}
