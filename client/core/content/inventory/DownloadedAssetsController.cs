/*
 * Takes stock of the available bundles at startup, when injection calls TakeStock. The shipped
 * manifest is read at once on the calling thread and handed to the included assets model. The
 * cache folder is listed by a background task, whose result reaches the downloaded files model
 * through OnReadingFilesFinished. Failures in either step are recorded, and startup continues with
 * what could be read.
 */
using Tessary.Client.Core.Content.Manifests;
using Tessary.Client.Core.Content.Transfer;

namespace Tessary.Client.Core.Content.Inventory;

/// <summary>
/// When the program starts, loads the manifest of the shipped bundles, and lists the files in the cache folder.
/// </summary>
public sealed class DownloadedAssetsController(
    IDownloadedFilesModelSetters downloadedFiles, IIncludedAssetsModelSetters includedAssets,
    IBackgroundThreadQueueService worker)
    : QuorController
{
    private const string INCLUDED_ASSETS_MANIFEST_FILENAME_WITHOUT_EXTENSION = "manifest";

    /// <summary>The folder in the shipped content that contains the shipped bundles and their manifest.</summary>
    public static string IncludedFolder => $"included/{QuorAssetDownloaderConfiguration.GetPlatformPrefix()}";

    /// <summary>
    /// Returns null if the manifest is missing or cannot be parsed. A missing text is turned into
    /// an exception, so that both cases are recorded in the same place.
    /// </summary>
    private static AssetManifest? LoadIncludedManifest()
    {
        var path = $"{IncludedFolder}/{INCLUDED_ASSETS_MANIFEST_FILENAME_WITHOUT_EXTENSION}.json";
        try
        {
            var manifest =
                AssetManifest.Parse(Stage.Current.Assets.ReadText(path) ?? throw new FileNotFoundException(null, path));
            TagLog.Log<Tags.Assets.LoadManifest>($"Loaded manifest from path: {path} manifest: {manifest}");
            return manifest;
        }
        catch (Exception exception)
        {
            ErrorTracking.RecordException("ErrorLoadingManifest", $"Error loading manifest from {path}", exception);
            return null;
        }
    }

    [Inject]
    private void TakeStock()
    {
        // The array has one element even if loading failed.
        // AbstractQuorAssetManifestModel.SetManifest skips a null but still fires its signal,
        // whereas an empty array would make it return before firing.
        includedAssets.SetManifest([LoadIncludedManifest()]);
        worker.QueueOnBackgroundThread(
            new ReadDiskBackgroundTask(QuorAssetDownloaderConfiguration.AssetCachePath, OnReadingFilesFinished));
    }

    /// <summary>
    /// The names are passed on even after an error, because the model answers false for every file
    /// until SetFileNames has been called.
    /// </summary>
    private void OnReadingFilesFinished(ReadDiskBackgroundTaskResult result)
    {
        if (result.ErrorException is { } exception)
            ErrorTracking.RecordException("DownloadedAssetsControllerCouldNotCheckAssetFolder", result.CacheDir, exception);
        TagLog.Log<Tags.Assets.Disk>($"Successfully read listing of {result.FileNames.Count} files from disk");
        downloadedFiles.SetFileNames(result.FileNames);
    }

    private sealed record ReadDiskBackgroundTaskResult(string CacheDir, List<string> FileNames, Exception? ErrorException = null);

    private sealed class ReadDiskBackgroundTask(string cacheDir, Action<ReadDiskBackgroundTaskResult> callback)
        : AbstractCallbackBackgroundTask<ReadDiskBackgroundTaskResult>(callback)
    {
        public override ReadDiskBackgroundTaskResult DoBackgroundWork()
        {
            var result = new ReadDiskBackgroundTaskResult(cacheDir, []);
            // A missing folder is normal before the first download and gives an empty list without
            // an error.
            if (!Directory.Exists(cacheDir))
            {
                TagLog.Log<Tags.Assets.Disk>($"cache directory does not (yet) exist: {cacheDir}");
                return result;
            }

            TagLog.Log<Tags.Assets.Disk>($"start to read files from directory: {cacheDir}");
            try
            {
                // Only the bare names are kept, in the form that the model compares. The folder is
                // read lazily, so an error can also occur in the middle of the loop.
                foreach (var file in Directory.EnumerateFiles(cacheDir).Where(file => !AssetManifest.IsManifestFile(file)))
                    result.FileNames.Add(Path.GetFileName(file));
                return result;
            }
            catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
            {
                // The copy shares the same list, so names read before the error are kept.
                return result with { ErrorException = exception };
            }
        }
    }
}
