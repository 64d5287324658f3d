/*
 * Loads one asset manifest in two steps: a request for the checksum, which names the current
 * version, and then the text of that version, taken from the cache if stored there and otherwise
 * requested. Both paths queue a background task through Process, and if it yields a manifest,
 * OnManifestLoaded publishes Result and calls onSuccess. The failure callbacks may also start a
 * cached version while a request is still being repeated. Download has to run first, because it
 * sets the config, callback and stopwatches that the other methods use.
 */
using Tessary.Client.Core.Communication;
using Tessary.Client.Core.Content.Downloads;
using Tessary.Client.Core.Content.Transfer;
using Tessary.Client.Core.Frame.Installers;
using Tessary.Client.Core.Frame.Network;
using Tessary.Client.Core.Frame.ServerLog;

namespace Tessary.Client.Core.Content.Manifests.Download;

/// <summary>
/// Asks for the current version of one manifest and loads that version from the cache or the network. Requests are repeated until
/// they succeed. After three failures, the manifest stored last is used in the meantime.
/// </summary>
public sealed class QuorManifestSingleDownloader(
    IPersistentCoroutineService routines,
    IBackgroundThreadQueueService worker,
    IPerformanceTrackerService performance,
    INetworkConnection network,
    IAssetManifestModelDataProvider versions,
    IAssetManifestModelDataManipulator versionSetter,
    TrackDownloadStartCommand trackStart,
    TrackDownloadFinishCommand trackFinish,
    TrackDownloadStopCommand trackStop,
    ManifestDownloadRetrySignal.Trigger retried,
    AssetsDownloadErrorSignal.Trigger assetsDownloadErrorTrigger)
{
    private const int SECONDS_DELAY_BETWEEN_REQUEST_ATTEMPTS = 1;
    private const int RECORD_EXCEPTION_AT_RETRY_COUNT = 3;
    private const int FAILED_ATTEMPTS_BEFORE_USING_CACHED_MANIFEST = 3;
    private const DownloadCategory CATEGORY = DownloadCategory.manifest;
    private const string LoadingLabel = "QuorManifestDownloader.LoadManifestFromServerOrCache";

    private ManifestDownloadConfig config = null!;
    private Action onSuccess = null!;
    private IPerformanceStopwatch manifestLoadingWatch = null!, manifestChecksumLoadingWatch = null!;
    /// <summary>
    /// The first flag is true from the queuing of a cached manifest until OnCachedProcessed runs.
    /// The second is set once the server's version is known to be cached. It tells
    /// OnCachedProcessed that no request is running any more, so a failure there has to start one.
    /// </summary>
    private bool isProcessingCachedManifest, isCurrentVersionAwaitedFromCache;

    public AssetManifest? Result { get; private set; }

    public bool IsRunning { get; private set; }

    /// <param name="onSuccess">
    /// Called when the manifest has been loaded. If this was an older version from the cache, called again after the current
    /// version has been loaded.
    /// </param>
    public void Download(ManifestType type, Action onSuccess)
    {
        // An unknown type ends the call with no state changed, and onSuccess is never called for
        // it.
        if (ManifestConstants.GetConfig(type) is not { } known)
            return;
        config = known;
        this.onSuccess = onSuccess;
        IsRunning = true;
        trackStart.Execute(CATEGORY);
        manifestLoadingWatch = performance.CreateStopwatch(LoadingLabel);
        Note("Starting checksum download");
        manifestChecksumLoadingWatch = performance.CreateStopwatch("QuorManifestDownloader.LoadManifestChecksum");

        // The checksum also serves as the manifest's version. It must be a valid file name, because it becomes part of the
        // manifest's file name.
        StartDownload(
            config.GetChecksumDownloadUrl(),
            new StringRequestCallback(OnChecksum, OnChecksumRetry, "checksum"),
            reply => SafeFileName.IsValid(reply.DataAsText?.Trim()));
    }

    private static void Note(string message) =>
        TagLog.Log<Tags.Assets.LoadManifest>($"QuorManifestDownloader {CATEGORY} - {message}");

    private void StartDownload(string url, StringRequestCallback callback, Func<IDownloader, bool>? isAcceptable = null) =>
        new HttpDownloaderRequestManager(callback, url, routines, -1, SECONDS_DELAY_BETWEEN_REQUEST_ATTEMPTS)
        {
            IsAcceptable = isAcceptable,
        }.StartSending();

    private void OnChecksum(string text)
    {
        manifestChecksumLoadingWatch.End();
        Note($"checksum download ok: {text}");
        // The acceptance check looked at the trimmed reply, so the version must be trimmed too
        // before it becomes part of a path.
        var version = text.Trim();
        // Stored before the steps below, because LoadFromServer and OnManifest take the version
        // from GetCurrent and not from a parameter.
        versionSetter.SetServerManifestVersion(config.Type, version);
        if (!versions.HasServerManifestCached(config.Type))
        {
            LoadFromServer();
            return;
        }

        Note($"Using cached manifest: {config.Type}/{version}");
        TrackFinish();
        // Set before ProcessCached, which may do nothing. If the checksum arrives on the fourth
        // attempt, the cached manifest started after the third may still be in processing. When
        // that run fails, OnCachedProcessed sees this flag and turns to the server.
        isCurrentVersionAwaitedFromCache = true;
        ProcessCached(version);
    }

    private void LoadFromServer()
    {
        Note("loading newest manifest from server.");
        StartDownload(
            config.GetManifestDownloadUrl(versions.GetCurrent(config.Type)),
            new StringRequestCallback(OnManifest, OnManifestRetry, "manifest"));
    }

    private void OnManifest(string text)
    {
        TrackFinish();
        Process(versions.GetCurrent(config.Type)!, text, OnDownloadedProcessed);
    }

    private void ProcessCached(string version)
    {
        // A manifest loaded during failed checksum attempts is kept if the checksum then names a
        // cached version, and onSuccess is not called again.
        if (Result is not null)
        {
            Note("cached manifest already loaded. Not restarting the processing a second time.");
        }
        else if (isProcessingCachedManifest)
        {
            Note("already processing cached manifest. Not restarting the processing a second time.");
        }
        else
        {
            isProcessingCachedManifest = true;
            Process(version, null, OnCachedProcessed);
        }
    }

    private void Process(string version, string? downloadedText, Action<ProcessedManifest> callback)
    {
        var path = config.GetManifestPath(version);
        Note($"start processing manifest: {path}");
        worker.QueueOnBackgroundThread(new ProcessManifestBackGroundTask(config, path, downloadedText, performance, callback));
    }

    private void OnCachedProcessed(ProcessedManifest processed)
    {
        isProcessingCachedManifest = false;
        // With no manifest and the second flag unset, nothing is done here, since the checksum or
        // manifest request goes its own way and does not depend on the cache.
        if (processed.Manifest is { } manifest)
            OnManifestLoaded(manifest);
        else if (isCurrentVersionAwaitedFromCache)
            LoadFromServer();
    }

    private void OnDownloadedProcessed(ProcessedManifest processed)
    {
        if (processed.WasStored)
            versionSetter.SetManifestAsCached(config.Type);
        // A failure raises the error event only if no manifest is in use. One loaded earlier from
        // the cache stays in Result.
        if (processed.Manifest is { } manifest)
            OnManifestLoaded(manifest);
        else if (Result is null)
            SendDownloadErrorEvent("Error Processing Asset Manifest", AssetDownloadErrorType.GENERAL);
    }

    private void OnManifestLoaded(AssetManifest manifest)
    {
        manifest.SetupDownloadDetails();
        // Result and IsRunning are set before onSuccess, so the callback can read them. IsRunning
        // becomes false with the first loaded manifest, even while a request for a newer one
        // continues.
        Result = manifest;
        IsRunning = false;
        versionSetter.SetManifestAsLoaded(config.Type);
        Note($"{config.Type} manifest loaded, BaseURL: {manifest.BaseURL}");
        onSuccess();
    }

    private void SendDownloadErrorEvent(string message, AssetDownloadErrorType errorType)
    {
        IsRunning = false;
        Log.Error(message);
        assetsDownloadErrorTrigger.Fire(new AssetDownloadError(message, errorType));
    }

    private void OnChecksumRetry(int number, IError cause, string name)
    {
        OnFailedAttempt(number, cause, name);
        trackStop.Execute(CATEGORY, DownloadStopReason.DownloadError);
        // Restarted at each failed checksum attempt, so the duration reported by TrackFinish
        // counts from the last such failure. Failures of the manifest request do not restart it.
        manifestLoadingWatch.End();
        manifestLoadingWatch = performance.CreateStopwatch(LoadingLabel);
    }

    private void OnManifestRetry(int number, IError cause, string name)
    {
        OnFailedAttempt(number, cause, name);
        retried.Fire();
    }

    private void OnFailedAttempt(int number, IError cause, string name)
    {
        Note($"{name} download failed - attempt: {number}");
        // Tests for equality and not for a minimum, so a request that keeps failing is recorded
        // once.
        if (number == RECORD_EXCEPTION_AT_RETRY_COUNT && network.HasNetworkConnection)
            ErrorTracking.RecordException($"Manifest{name}{cause.GetType().Name}Error", cause.GetLogMessage());
        // Attempts 1 and 2 return here, attempt 3 goes on to the cache, and attempts from 4 on
        // return again.
        if (number != FAILED_ATTEMPTS_BEFORE_USING_CACHED_MANIFEST)
            return;

        var version = versions.GetCached(config.Type);
        Note($"TryProcessCachedManifest {version}");
        if (version is null)
            Note("No cached manifest available: ");
        else
            ProcessCached(version);
    }

    private void TrackFinish()
    {
        manifestLoadingWatch.End();
        trackFinish.Execute(CATEGORY, 0, manifestLoadingWatch.Duration());
    }
}
