/*
 * Turns manifest text into an AssetManifest and keeps the cache folder in step with the outcome.
 * DoBackgroundWork parses first and touches the disk only afterwards, through Store for a download
 * or a delete for a cached file. Parse reports a failure as null and TryOnDisk reports a disk
 * error as false, so neither kind of failure ends the task with an exception.
 */
using Tessary.Client.Core.Frame.Files;

namespace Tessary.Client.Core.Content.Manifests.Download;

/// <param name="Manifest">Null if the manifest could not be read.</param>
internal readonly record struct ProcessedManifest(AssetManifest? Manifest, bool WasStored);

/// <summary>
/// Reads the downloaded text of a manifest or, if there is none, the manifest's file in the cache. A readable download is stored
/// and replaces all other versions. An unreadable file is deleted.
/// </summary>
internal sealed class ProcessManifestBackGroundTask(
    ManifestDownloadConfig config, string filePath, string? downloadedText, IPerformanceTrackerService performance,
    Action<ProcessedManifest> callback) : AbstractCallbackBackgroundTask<ProcessedManifest>(callback)
{
    public override ProcessedManifest DoBackgroundWork()
    {
        using var stopwatch = performance.CreateStopwatch("QuorAssetDownloader.ProcessManifest");
        var manifest = Parse();
        // Storing only after a successful parse keeps an unreadable download from replacing the
        // cached versions. If storing fails, the manifest is still returned, with WasStored false.
        if (downloadedText is not null)
            return new ProcessedManifest(manifest, manifest is not null && Store(downloadedText));
        if (manifest is null)
            TryOnDisk(() => File.Delete(filePath));
        return new ProcessedManifest(manifest, WasStored: false);
    }

    private AssetManifest? Parse()
    {
        try
        {
            // The file is read inside the try block, so a missing or locked file also ends as
            // null.
            var manifest = AssetManifest.Parse(downloadedText ?? File.ReadAllText(filePath));
            TagLog.Log<Tags.Assets.LoadManifest>($"processing manifest finished: \n {manifest}");
            return manifest;
        }
        catch (Exception exception)
        {
            ErrorTracking.RecordException("ManifestFailedParsing", $"Could not parse manifest: {filePath}", exception);
            return null;
        }
    }

    private bool Store(string text)
    {
        // The new file must be written before the old ones are deleted; if writing fails, the
        // older versions stay available.
        if (!TryOnDisk(() => TextUtils.WriteTextContentsToPath(filePath, text)))
            return false;
        // The result is ignored because the new version is already stored, even if an old file
        // cannot be removed.
        TryOnDisk(() =>
        {
            // With "*" as the version, the main manifest's format becomes the search pattern
            // "manifest_v5_*.json".
            foreach (var file in Directory.GetFiles(Path.GetDirectoryName(filePath)!, config.GetManifestFileName("*")))
            {
                if (!file.Equals(filePath, StringComparison.OrdinalIgnoreCase))
                    File.Delete(file);
            }
        });
        return true;
    }

    private bool TryOnDisk(Action work)
    {
        try
        {
            work();
            return true;
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            ErrorTracking.Log($"The manifest cache could not be brought up to date for {filePath}", exception);
            return false;
        }
    }
}
