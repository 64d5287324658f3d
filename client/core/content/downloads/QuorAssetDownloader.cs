/*
 * Runs one list of files from start to finish and reacts to whatever interrupts it. Start resets
 * the status through the manipulator and calls Resume, which begins the loop; the loop reports
 * back through Pause, HandleError and HandleSuccess. Received files are stored by a background
 * worker, and OnStoreAssetComplete then counts the file, queues it again or pauses the run. Each
 * path that can settle the last file calls FinishIfCompleted, which leads to OnDownloadsFinished.
 * The status is shared with the loop, while the run number keeps late results out of a newer run.
 */
using Tessary.Client.Core.Content.Inventory;
using Tessary.Client.Core.Content.Manifests;
using Tessary.Client.Core.Content.Transfer;
using Tessary.Client.Core.Frame.Network;
using Tessary.Client.Core.Frame.ServerLog;

namespace Tessary.Client.Core.Content.Downloads;

/// <summary>Downloads a list of files. Only one list is downloaded at a time.</summary>
public interface IQuorAssetDownloader
{
    /// <summary>Replaces a paused download. Does nothing while a download is running.</summary>
    void Start(IReadOnlyList<IAssetFileDownloadInfo> files, DownloadBehavior behavior);

    void Resume();

    /// <summary>
    /// Aborts the running requests. The received parts are kept, and the aborted requests do not count as failures.
    /// </summary>
    void Pause(DownloadStopReason reason);

    /// <summary>Whether a download is running or paused.</summary>
    bool IsDownloadInProgress();
}

public sealed class QuorAssetDownloader(
    QuorAssetDownloaderLoop loop,
    IAssetDownloadStatusModelManipulator manipulator,
    IAssetDownloadStatusDataProvider status,
    IQuorAssetDownloadConfig config,
    IDownloadedFilesModelSetters downloadedFiles,
    IPerformanceTrackerService performance,
    IBackgroundThreadQueueService worker,
    AssetsDownloadedSignal.Trigger downloaded,
    DownloadPausedSignal.Trigger paused,
    SingleAssetDownloadFailedSignal.Trigger fileFailed,
    TrackDownloadStartCommand trackStart,
    TrackDownloadFinishCommand trackFinish,
    TrackDownloadStopCommand trackStop,
    CollectAndTrackUsedSpaceCommand trackUsedSpace) : QuorController, IQuorAssetDownloader
{
    private const int SecondsBetweenLooks = 60;

    private IPerformanceStopwatch? stopwatch;
    /// <summary>
    /// Repeats until it is removed, so Pause removes the old call before it sets a new one, and a
    /// successful Resume or the end of the run removes it as well.
    /// </summary>
    private DelayedCall? nextLook;

    // Tells runs of the downloader apart. A file may be stored after its run has ended, and must not count for the next run.
    private int run;

    public bool IsDownloadInProgress() => status.IsDownloadInProgress();

    public void Start(IReadOnlyList<IAssetFileDownloadInfo> files, DownloadBehavior behavior)
    {
        if (status.State == DownloaderState.Running)
            return;
        // Results of a replaced run that are still being stored now carry an old number, and leave
        // the new counts alone.
        run++;
        // Comes before the manipulator and FinishIfCompleted, because the state log and the final
        // signal both read the behavior from the configuration.
        config.ApplyDownloadBehavior(behavior);
        manipulator.Start(files);
        var address = QuorAssetDownloaderConfiguration.ASSETS_CDN.GetAssetBaseUrl();
        TagLog.Log<Tags.Assets.Download>($"Started with {behavior} DownloadBehaviour for CDN URL {address}");
        if (FinishIfCompleted())
            return;

        stopwatch = performance.CreateStopwatch("QuorAssetDownloader.PrepareAssetDownload - Downloading Assets");
        trackStart.Execute(DownloadCategory.assets, status.TotalSize.RoundBytesToMegaBytesAsInt());
        if (config.HasEnoughDiskSpace())
        {
            Resume();
            return;
        }

        TagLog.Log<Tags.Assets.Download>($"Not enough disk space. Please free up at least {status.NeededSize >> 20} MB");
        trackStop.Execute(
            DownloadCategory.assets, DownloadStopReason.OutOfDiskSpace, status.CurrentSize.RoundBytesToMegaBytesAsInt());
        // In the background this also sets up the repeated attempts. A foreground run waits for a
        // signal or another call to Resume.
        Pause(DownloadStopReason.OutOfDiskSpace);
    }

    /// <summary>
    /// Called by Start, the timer, several signals and the permission for mobile data, so calls may
    /// overlap. While the loop is running, a further call changes nothing.
    /// </summary>
    public void Resume()
    {
        if (!status.IsDownloadInitialized())
        {
            TagLog.Log<Tags.Assets.Download>(
                "Delaying download because the start has not yet been called with assets to setup the downloader. "
                + $"State: {status.State}");
        }
        else if (!loop.IsRunning() && config.TryAllowedToResume())
        {
            GameClock.RemoveDelayedCall(nextLook);
            manipulator.Resume();
            // The last file may have been stored during the pause, when FinishIfCompleted refuses
            // to act, so the check is made up for here, once the state is Running again.
            if (!FinishIfCompleted())
                loop.Begin();
        }
    }

    public void Pause(DownloadStopReason reason)
    {
        if (!IsDownloadInProgress())
            return;
        // Puts the files of open requests back into the queue. Files already handed to the worker
        // are no longer among the requests; they stay active, and their results still count during
        // the pause.
        loop.Stop();
        manipulator.Pause(reason);
        paused.Fire(reason);

        // No popup asks the player to free disk space during a background download, so the downloader tries again at intervals.
        GameClock.RemoveDelayedCall(nextLook);
        if (config.DownloadBehavior == DownloadBehavior.Background
            && reason is DownloadStopReason.OutOfDiskSpace or DownloadStopReason.WriteError)
            nextLook = GameClock.DelayCall(Resume, SecondsBetweenLooks, once: false);
    }

    protected override void Invalidate()
    {
        // In the other states there is no run to end, and no signal must be sent.
        if (status.State is DownloaderState.Running or DownloaderState.Paused)
            OnDownloadsFinished(aborted: true);
    }

    [Inject]
    private void Listen(
        NetworkReachabilityChangedSignal network, DiskSpaceChangedSignal diskSpace, RetryAssetDownloadAfterErrorSignal retry)
    {
        Subscribe(network, OnNetworkReachabilityChanged);
        Subscribe(diskSpace, Resume);
        Subscribe(retry, Resume);
        config.SetupResumeAction(Resume);
        // The loop has no callbacks until this call, so it must come before the first Begin.
        loop.Init(Pause, HandleError, HandleSuccess);
    }

    private void OnNetworkReachabilityChanged(NetworkReachability reachability)
    {
        // A mobile network resumes the run, too. If the run may not use it, the loop ends on its
        // first check while the state stays Running, and a later Resume can begin it again.
        if (reachability == NetworkReachability.NotReachable)
            Pause(DownloadStopReason.NetworkInterrupted);
        else
            Resume();
    }

    private void HandleSuccess(IAssetFileDownloadInfo file, byte[] data)
    {
        // Copied into a local because the lambda would otherwise read the field when the file has
        // been stored, and the comparison with the current run would always succeed.
        var ownRun = run;
        worker.QueueOnBackgroundThread(new StoreAssetTask(file, data, result => OnStoreAssetComplete(result, ownRun)));
    }

    private void OnStoreAssetComplete(StoreAssetTaskResult result, int ownRun)
    {
        var file = result.AssetFileDownloadInfo;
        // A file handed over in run 3 may return when the number is 5, because the end of a run
        // and the next Start each add 1. Its name is still recorded if it was stored, but the
        // counters now belong to another run.
        if (ownRun != run)
        {
            if (result.IsStored)
                downloadedFiles.AddFileName(file);
        }
        else if (!result.MatchesManifest)
        {
            TagLog.Log<Tags.Assets.Download>($"QuorAssetDownloader - unexpected digest of asset. Asset: {file.FileName}");
            // The transfer itself succeeded, hence the 200. The wrong content counts as a failed
            // download and not as a failed write.
            HandleError(file, responseCode: 200);
        }
        else if (manipulator.TryStoreAssetCompleted(result))
        {
            // Must come before the finish, which reports CurrentSize and then clears it.
            manipulator.UpdateAssetStoredSuccessfully(file);
            FinishIfCompleted();
        }
        else if (status.HasRunOutOfWriteAttempts(file))
        {
            // The failed write has already put the file back into the queue. While attempts
            // remain, nothing else is needed, as the loop takes it from there.
            ErrorTracking.RecordException("AssetWriteToDiskFailed", $"Could not write file: {result.Path}", result.Exception);
            Pause(DownloadStopReason.WriteError);
        }
    }

    private void HandleError(IAssetFileDownloadInfo file, int responseCode)
    {
        // Queues the file again before it answers, which Skip relies on, since it removes the file
        // from the queue. After four counted failures, the fifth returns true and sets the count
        // back to 0, so a resumed run has five more attempts.
        if (manipulator.TryReachMaximumDownloadAttempts(file))
        {
            ErrorTracking.RecordException(
                "AssetDownloadFailed",
                $"Could not download file. ErrorCode: {responseCode}\n"
                + $"Reason: Maximum download attempts reached for {file.FileName}");

            // During a background download, the file is skipped. A pause would hold up all other files, too.
            if (config.DownloadBehavior == DownloadBehavior.Background)
                manipulator.Skip(file);
            else
                Pause(DownloadStopReason.DownloadError);
        }

        fileFailed.Fire(file);
        // Skipping may have removed the last open file, and no stored file would follow to end the
        // run.
        FinishIfCompleted();
    }

    private bool FinishIfCompleted()
    {
        // A paused run is left for Resume to finish. After the finish the state is no longer
        // Running, so a run cannot end twice here.
        if (status.State != DownloaderState.Running || !status.IsCompleted())
            return false;
        OnDownloadsFinished(aborted: false);
        return true;
    }

    private void OnDownloadsFinished(bool aborted)
    {
        // Files still being stored after an abort must no longer count.
        run++;
        GameClock.RemoveDelayedCall(nextLook);
        // Stopping keeps the received parts of aborted requests, so the parts can be cleared only
        // afterwards. It also puts files back through the status model, and so has to come before
        // FinishDownload.
        loop.Stop();
        loop.ForgetPartialFiles();
        config.IsCellularDownloadAllowed = false;
        // Read before FinishDownload, which clears the figures.
        var retries = status.RetryCounter;
        var size = status.CurrentSize;
        manipulator.FinishDownload();
        if (stopwatch is not null)
        {
            stopwatch.End();
            trackFinish.Execute(DownloadCategory.assets, retries, stopwatch.Duration(), size.RoundBytesToMegaBytesAsInt());
        }

        // Fired after the state has changed, because a listener may start the next run at once,
        // and Start does nothing while the state is Running.
        downloaded.Fire(config.DownloadBehavior, aborted);
        trackUsedSpace.Execute();
    }
}
