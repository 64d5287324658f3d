/*
 * Runs cleanups one after another for subclasses, which choose the files and decide when to ask. A
 * request starts a coroutine that waits for the needed data, collects the file names and hands
 * them to a background task; that task's callback ends the run and starts the next if one was
 * requested meanwhile. A flag in memory tracks repeats within the session, and a stored preference
 * carries them over a restart.
 */
using Tessary.Client.Core.Content.Inventory;
using Tessary.Client.Core.Content.Strategies;
using Tessary.Client.Core.Content.Transfer;
using Tessary.Client.Core.Frame.Installers;

namespace Tessary.Client.Core.Content.Cleanup;

/// <summary>
/// Deletes obsolete files from the cache on a worker thread. Each cleanup waits for the manifest, the list of cached files and
/// the player's start-up data. If another cleanup is needed while one is running, it follows afterwards, even after a restart.
/// </summary>
/// <param name="playerPrefKey">The key of the preference that remembers that another cleanup has to follow.</param>
public abstract class AbstractAssetsCleanupController(string playerPrefKey) : QuorController
{
    [Inject] private readonly IPersistentCoroutineService routines = null!;
    [Inject] private readonly IPerformanceTrackerService performance = null!;
    [Inject] private readonly IBackgroundThreadQueueService worker = null!;
    [Inject] private readonly IDownloadedFilesModelSetters downloadedFiles = null!;
    [Inject] private readonly IStartupModelDataProvider startup = null!;
    /// <summary>
    /// `cleanupInProgress` covers the wait for data as well as the deletion, so requests made
    /// during either are remembered instead of starting a second run.
    /// </summary>
    private bool cleanupInProgress, isAskedAgain;

    [field: Inject]
    protected IDownloadDataProvider DownloadDataProvider { get; private set; } = null!;

    protected abstract List<string> InternalFindFilesToDelete();

    protected void TryBeginCleanup()
    {
        if (!cleanupInProgress)
        {
            routines.StartCoroutine(StartCleaningObsoleteAssets());
            return;
        }

        isAskedAgain = true;
        // Stored at once, because the flag in memory is lost if the program ends before the repeat
        // has run.
        PlayerPrefsHelper.SetBool(playerPrefKey, true);
    }

    protected void TryToResumeCleanup()
    {
        if (!PlayerPrefsHelper.GetBool(playerPrefKey))
            return;
        TagLog.Log<Tags.Assets.Cleanup>("Resuming Cleanup.");
        TryBeginCleanup();
    }

    private bool CanStartCleanup() => DownloadDataProvider.IsInitialized() && startup.IsStartupProcessed;

    private IEnumerator StartCleaningObsoleteAssets()
    {
        cleanupInProgress = true;
        while (!CanStartCleanup())
            yield return null;
        // Requests made during the wait are dropped here, since the search that follows already
        // covers them. Only those made after this point need another run; the preference stays set
        // until a run finishes without one.
        isAskedAgain = false;
        worker.QueueOnBackgroundThread(new CleanupDiskBackgroundTask(
            FindFilesToDelete(), QuorAssetDownloaderConfiguration.AssetCachePath, downloadedFiles, OnCleanupFinished));
    }

    private List<string> FindFilesToDelete()
    {
        var prefix = $"[{GetType().Name}]";
        using var stopwatch = performance.CreateStopwatch($"{prefix} Finding files to delete");
        var files = InternalFindFilesToDelete();
        TagLog.Log<Tags.Assets.Cleanup>(
            string.Join('\n', [$"{prefix} Found {files.Count} files to delete.", .. files, $"{prefix}---- End of report ----"]));
        return files;
    }

    /// <summary>
    /// A failed deletion is recorded but still ends the run, so later requests are not blocked.
    /// </summary>
    private void OnCleanupFinished(CleanupBackgroundTaskResult result)
    {
        if (result.ErrorException is { } exception)
        {
            ErrorTracking.RecordException(
                "ObsoleteAssetsControllerCleanUpError", $"Could not delete deprecated asset: {result.FailedFileName}", exception);
        }

        TagLog.Log<Tags.Assets.Cleanup>($"{GetType().Name} Finished cleaning up {result.NumberOfFiles} obsolete files");
        // Must be cleared before `TryBeginCleanup` below, which would otherwise only note another
        // request and start nothing.
        cleanupInProgress = false;
        if (isAskedAgain)
            TryBeginCleanup();
        else if (PlayerPrefsHelper.GetBool(playerPrefKey))
            PlayerPrefsHelper.SetBool(playerPrefKey, false);
    }
}
