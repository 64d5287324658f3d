/*
 * Decides which asset files are due and hands them to the downloader as one list per run.
 * StartDownloading, the two stock signals and FetchWhatIsNew can each lead to Start, which pauses
 * the current run and replaces it; before that, they check that the download data and the start-up
 * data are ready. StartDownloading may instead resume a run of the same behavior, and
 * FetchWhatIsNew leaves a run alone that already covers the missing files. The end of a foreground
 * run leads to a report on missing required files and then, if optional files remain, to a
 * background run.
 */
using Tessary.Client.Core.Content.Assets;
using Tessary.Client.Core.Content.Inventory;
using Tessary.Client.Core.Content.Manifests;
using Tessary.Client.Core.Content.Manifests.Download;
using Tessary.Client.Core.Content.Strategies;

namespace Tessary.Client.Core.Content.Downloads;

/// <summary>Starts a background download of files that the player has begun to need, for example in a new chapter.</summary>
public sealed class FetchNewAssetsCommand : Command;

public interface IQuorAssetDownloadManager
{
    /// <summary>
    /// Downloads the files that the player needs, if the player's start-up data from the server has been processed. If the
    /// manifest, which lists all files, has not been loaded, downloads the manifest first.
    /// </summary>
    void StartDownloading(DownloadBehavior behavior);
}

/// <summary>Decides which files are downloaded, and when.</summary>
public sealed class QuorAssetController(
    IQuorAssetDownloader downloader,
    IQuorManifestDownloader manifestDownloader,
    IStartupModelDataProvider startup,
    IDownloadDataProvider downloadData,
    IGameStateModelDataProvider gameState,
    IGameStateMachine gameStateMachine,
    IQuorAssetDownloadConfig config,
    IAllAssetsProvider allAssets,
    IAssetManifestModelDataProvider manifests,
    CityAssetsManifestProcessedSignal manifestProcessed,
    DownloadedFilesOnDiskCheckedSignal cacheListed,
    AssetsDownloadedSignal assetsDownloaded) : QuorController, IQuorAssetDownloadManager
{
    /// <summary>
    /// Names in the list last handed to the downloader. The set is not cleared when a run ends, so
    /// it means something only while IsDownloadInProgress is true.
    /// </summary>
    private HashSet<string> filesOfRun = [];

    private bool IsReady => downloadData.IsInitialized() && startup.IsStartupProcessed;

    /// <summary>
    /// During a transition, the active transition decides and CurrentGameStateId is not consulted.
    /// </summary>
    private bool IsDownloadScreenUp => gameStateMachine.IsInTransition()
        ? gameStateMachine.IsActiveTransition(GameStateId.Download)
        : gameState.CurrentGameStateId == GameStateId.Download;

    public void StartDownloading(DownloadBehavior behavior)
    {
        if (!manifests.HasLoadedAllManifests() && !manifestDownloader.IsRunning)
        {
            TagLog.Log<Tags.Assets.LoadManifest>("Starting Manifest Download");
            // The behavior is not passed on. When the manifest signal arrives, OnStockChanged
            // chooses it again from the screen that is up.
            manifestDownloader.Download();
        }
        else if (startup.IsStartupProcessed)
        {
            TryStartAssetDownload(behavior, mayResume: true);
        }
    }

    /// <summary>Does nothing if the current download already includes all files that are missing.</summary>
    public void FetchWhatIsNew()
    {
        // With a run of a, b and c, missing files b and c change nothing, whereas b and d replace
        // the run with a list of b and d. An empty list stops here, so that no run is started just
        // to finish at once.
        if (IsDownloadScreenUp || !IsReady || GetFiles(DownloadBehavior.Background) is not [_, ..] files
            || (downloader.IsDownloadInProgress() && files.TrueForAll(file => filesOfRun.Contains(file.FileName))))
            return;
        Start(files, DownloadBehavior.Background);
    }

    protected override void SubscribeToBus()
    {
        Subscribe(manifestProcessed, OnStockChanged);
        Subscribe(cacheListed, OnStockChanged);
        Subscribe(assetsDownloaded, OnAssetsDownloaded);
    }

    // Starts the download again, because a running download may follow an older manifest, whose files may no longer exist.
    private void OnStockChanged() =>
        TryStartAssetDownload(IsDownloadScreenUp ? DownloadBehavior.Foreground : DownloadBehavior.Background, mayResume: false);

    private void TryStartAssetDownload(DownloadBehavior behavior, bool mayResume)
    {
        TagLog.Log<Tags.Assets.Download>($"TryStartAssetDownload with {behavior} DownloadBehavior");
        // A refused start is only logged, not remembered, so a later call or signal has to try
        // again.
        if (!IsReady)
        {
            TagLog.Log<Tags.Assets.Download>(
                $"Asset Download not starting - downloadDataProvider.IsInitialized: {downloadData.IsInitialized()} "
                + $"startupModelDataProvider.IsStartupProcessed: {startup.IsStartupProcessed}");
        }
        else if (mayResume && config.DownloadBehavior == behavior && downloader.IsDownloadInProgress())
        {
            // Resume keeps the parallel limit and transfer method of the existing run, so only a
            // run of the same behavior may be continued. A change between background and
            // foreground goes through Start, which applies the new settings.
            downloader.Resume();
        }
        else
        {
            Start(GetFiles(behavior), behavior);
        }
    }

    private List<IAssetFileDownloadInfo> GetFiles(DownloadBehavior behavior)
    {
        // UnionBy keeps the first entry of each file name and the order of its inputs. A file in
        // both lists is therefore fetched once, and the forced files enter the queue ahead of the
        // optional ones.
        var forced = downloadData.GetForcedAssetsToDownload(behavior);
        return behavior == DownloadBehavior.Background
            ? [.. forced.UnionBy(downloadData.GetOptionalAssetsToDownload(), file => file.FileName)]
            : forced;
    }

    private void Start(List<IAssetFileDownloadInfo> files, DownloadBehavior behavior)
    {
        // The downloader ignores Start while it is running, so the old run has to be paused first.
        // A pause also keeps the received parts of files, which the new run can continue.
        downloader.Pause(DownloadStopReason.PauseToRestart);
        // Must be set before the downloader starts. A run with nothing to fetch finishes inside
        // that call and can lead OnAssetsDownloaded to start the next run, whose names would then
        // be overwritten.
        filesOfRun = [.. files.Select(file => file.FileName)];
        downloader.Start(files, behavior);
    }

    private void OnAssetsDownloaded(DownloadBehavior behavior, bool isAborted)
    {
        // A background run can end with skipped files still missing, so following it with another
        // one could repeat without end.
        if (behavior != DownloadBehavior.Foreground)
            return;
        ReportMissingAssets();
        if (config.ShouldNotLoadHighResAssets() || downloadData.GetOptionalAssetsToDownload() is not [_, ..] optional)
            return;
        TagLog.Log<Tags.Assets.Download>("Starting background downloader after foreground download completed.");
        Start(optional, DownloadBehavior.Background);
    }

    private void ReportMissingAssets()
    {
        // Asks for all missing required files, not just those of the run, and only reports them;
        // no download is started for them here.
        if (allAssets.GetAllMissingRequiredAssets() is not [_, ..] missing)
        {
            ErrorTracking.Log("All required assets are accounted for after foreground download, yay!");
            return;
        }

        ErrorTracking.RecordException(
            "MissingRequiredAssetsAfterForegroundDownload",
            "Foreground download was finished, but we are missing assets: "
            + TagLog.TryToLogAssetNames(missing, file => file.FileName));
    }
}
