/*
 * Moves language files between the content network, the cache folder and the shipped content.
 * RequestServerManifest has to succeed before RequestBundle can start a download, because the
 * bundle's address, name and version come from serverManifest. Both pass a check to Download,
 * which decides whether a received body is accepted. Expected read, parse and write errors are
 * reported or turned into null or false, so callers see a missing result and not an exception.
 */
using System.Text.Json;
using Tessary.Client.Core.Content.Transfer;
using Tessary.Client.Core.Frame.Files;
using Tessary.Client.Core.Frame.Installers;
using static Tessary.Client.Core.Content.Localization.LocalizationAssetConstants;

namespace Tessary.Client.Core.Content.Localization;

/// <summary>Downloads, stores and deletes the files that hold the texts of each language.</summary>
public interface ILocalizationDownloader
{
    /// <summary>The manifest that ships with the program. If it is missing or damaged, reports this and returns null.</summary>
    LocalizationAssetBundleManifest? GetIncludedManifest();

    /// <summary>Calls back with the manifest's version once the manifest has arrived, or never if all attempts fail.</summary>
    void RequestServerManifest(Action<int> manifestLoaded);

    /// <summary>Calls back once the language's texts are stored. Does nothing if their download is already running.</summary>
    void RequestBundle(Locale locale, Action<AvailableLocalizationEntryData> bundleDownloaded);

    /// <summary>Deletes a downloaded bundle. Texts that ship with the program are never deleted.</summary>
    void DeleteBundle(AvailableLocalizationEntryData entry);

    /// <summary>Always calls back. If the stored data is missing or unusable, the callback receives empty data.</summary>
    void StartLoadingAvailableLocalizationData(Action<AvailableLocalizationsData> callback);

    /// <summary>
    /// Replaces the whole stored list.
    /// </summary>
    void SaveAvailableLocalizationData(AvailableLocalizationsData localizationsData);

    /// <summary>The version of the server's manifest, or null until that manifest has arrived.</summary>
    int? GetServerVersion();

    /// <summary>The path of a downloaded bundle, or null for texts that ship with the program.</summary>
    string? GetAbsoluteBundlePath(AvailableLocalizationEntryData entry);
}

public sealed class LocalizationDownloader(IPersistentCoroutineService routines, IBackgroundThreadQueueService worker)
    : ILocalizationDownloader
{
    private const int NUMBER_OF_RETRIES = 10;
    private const float RETRY_DELAY = 5;
    /// <summary>
    /// The slash at the end matters for the prefix test in ParseStoredData: without it, a path such
    /// as "localization2/x" would pass.
    /// </summary>
    private const string BundleFolder = ASSET_BUNDLE_LOCA_SUBFOLDER + "/";
    /// <summary>
    /// A path among the shipped assets, not in the cache folder.
    /// </summary>
    private const string IncludedManifestPath = BundleFolder + LOCA_MANIFEST_FILE_NAME;

    private readonly string cacheRoot = QuorAssetDownloaderConfiguration.CacheDirectoryPath;
    /// <summary>
    /// The languages whose download is running. A second request for one of them is dropped
    /// together with its callback.
    /// </summary>
    private readonly HashSet<Locale> underWay = [];
    private LocalizationAssetBundleManifest? serverManifest, cachedIncludedManifest;

    private string AvailableLocalizationDataPath => Path.Combine(cacheRoot, AVAILABLE_LOCALIZATIONS_FILE_NAME);

    /// <summary>
    /// Only a successful read is remembered; after a failure, the next call reads and reports
    /// again.
    /// </summary>
    public LocalizationAssetBundleManifest? GetIncludedManifest() => cachedIncludedManifest ??= ReadIncludedManifest();

    public int? GetServerVersion() => serverManifest?.Version;

    /// <summary>
    /// The null for shipped texts is also what keeps DeleteBundle away from them.
    /// </summary>
    public string? GetAbsoluteBundlePath(AvailableLocalizationEntryData entry) =>
        entry.IsFromStreamingAssets ? null : Path.Combine(cacheRoot, entry.BundlePath);

    public void RequestServerManifest(Action<int> manifestLoaded)
    {
        var baseUrl = QuorAssetDownloaderConfiguration.ASSETS_CDN.GetAssetBaseUrl();
        // The check itself parses and stores the manifest, so serverManifest is set when the
        // success callback reads its version. A body that is broken JSON or the literal null is
        // not accepted.
        Download(
            $"{baseUrl}/{LOCA_MANIFEST_CDN_ENDPOINT}-{QuorAssetDownloaderConfiguration.CacheBuster()}",
            body => (serverManifest = ParseServerManifest(body)) is not null,
            new LocalizationRequestCallback(_ => manifestLoaded(serverManifest!.Version)));
    }

    public void RequestBundle(Locale locale, Action<AvailableLocalizationEntryData> bundleDownloaded)
    {
        // All checks come before underWay.Add, because only a started download removes its
        // language again. The file name is checked since it becomes part of a path in the cache
        // folder. When a check fails, bundleDownloaded is not called.
        if (serverManifest is not { } manifest)
            Note("Cannot request bundle because the manifest from the server is not yet loaded");
        else if (manifest.GetBundleInfo(locale) is not { } info)
            Note($"Could not find a bundle info in the localization manifest for locale {locale}");
        else if (!SafeFileName.IsValid(info.FileName))
            ErrorTracking.RecordException(
                "LocalizationFileNameInvalid", $"The bundle of {locale} may not be named \"{info.FileName}\".");
        else if (underWay.Add(locale))
            DownloadBundle(manifest, info, bundleDownloaded);
    }

    public void DeleteBundle(AvailableLocalizationEntryData entry)
    {
        if (GetAbsoluteBundlePath(entry) is { } path)
            WholeFile.TryDelete(path);
    }

    public void StartLoadingAvailableLocalizationData(Action<AvailableLocalizationsData> callback) =>
        worker.QueueOnBackgroundThread(
            new ReadTextFileBackgroundTask(AvailableLocalizationDataPath, text => callback(ParseStoredData(text) ?? new())));

    /// <summary>
    /// The result of the write is ignored: after a failure the model still holds the list, and its
    /// next change writes the whole list again.
    /// </summary>
    public void SaveAvailableLocalizationData(AvailableLocalizationsData localizationsData) => TryWrite(
        AvailableLocalizationDataPath,
        JsonSerializer.SerializeToUtf8Bytes(localizationsData, LocalizationJson.Default.AvailableLocalizationsData),
        isUrgent: false);

    private static void Note(string message) => TagLog.Log<Tags.Assets.Localization>(message);

    /// <summary>
    /// Returns false, after a report, for disk and access errors; other exceptions reach the
    /// caller.
    /// </summary>
    private static bool TryWrite(string path, byte[] bytes, bool isUrgent = true)
    {
        try
        {
            WholeFile.Write(path, bytes, isUrgent: isUrgent);
            return true;
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            ErrorTracking.RecordException("StoringLocalizationFailed", $"Storing the file {path} to disk failed", exception);
            return false;
        }
    }

    private static LocalizationAssetBundleManifest? ReadIncludedManifest()
    {
        try
        {
            // A missing asset becomes a FileNotFoundException, which is an IOException, so it ends
            // in the same report as an unreadable one.
            var text = Stage.Current.Assets.ReadText(IncludedManifestPath) ?? throw new FileNotFoundException();
            Note("Included Loca Manifest text loaded");
            // The JSON literal null deserializes to null without an exception, so this case needs
            // its own report below.
            if (JsonSerializer.Deserialize(text, LocalizationJson.Default.LocalizationAssetBundleManifest) is { } manifest)
                return manifest;
            ErrorTracking.RecordException(
                "ErrorParsingLocalizationManifest",
                "Localization asset manifest could not be created from manifest contents: " + text);
        }
        catch (Exception exception) when (exception is JsonException or IOException)
        {
            ErrorTracking.RecordException(
                "ErrorLoadingLocalizationManifest", "Error loading manifest from " + IncludedManifestPath, exception);
        }

        return null;
    }

    /// <summary>
    /// Serves as the acceptance check of a download, where null means that the body is turned down.
    /// </summary>
    private static LocalizationAssetBundleManifest? ParseServerManifest(byte[] body)
    {
        try
        {
            return JsonSerializer.Deserialize(body, LocalizationJson.Default.LocalizationAssetBundleManifest);
        }
        catch (JsonException)
        {
            return null;
        }
    }

    /// <summary>
    /// Gives null for a missing or empty text, for broken JSON and for a list that belongs to
    /// another manifest; the caller puts empty data in its place.
    /// </summary>
    private static AvailableLocalizationsData? ParseStoredData(string? text)
    {
        if (string.IsNullOrEmpty(text))
            return null;
        try
        {
            // The literal null is raised as a JsonException so that it is reported like any other
            // unusable text.
            var data = JsonSerializer.Deserialize(text, LocalizationJson.Default.AvailableLocalizationsData)
                ?? throw new JsonException("It holds no data.");
            // Called on the constant, so a list without a manifest name counts as a mismatch and
            // does not throw.
            if (LOCA_MANIFEST_FILE_NAME.Equals(data.LocalizationManifestFileName, StringComparison.OrdinalIgnoreCase))
            {
                // Removes entries with paths outside the bundle folder, because files at these paths are opened and deleted.
                data.Languages.RemoveAll(entry => entry?.BundlePath.StartsWith(BundleFolder, StringComparison.Ordinal) != true
                    || !SafeFileName.IsValid(entry.BundlePath[BundleFolder.Length..]));
                return data;
            }

            ErrorTracking.RecordException(
                "LocalizationJsonManifestFilenameMismatch",
                $"Found Filename: {data.LocalizationManifestFileName}, this version filename: {LOCA_MANIFEST_FILE_NAME}");
        }
        catch (JsonException exception)
        {
            ErrorTracking.RecordException(
                "LocalizationJsonParseError", $"Unable to parse string: {text}, error: {exception.Message}");
        }

        return null;
    }

    private void DownloadBundle(
        LocalizationAssetBundleManifest manifest,
        LocalizationAssetBundleInfo info,
        Action<AvailableLocalizationEntryData> bundleDownloaded)
    {
        // Matches compares the body with the size and hash from the manifest, as far as these are
        // given, before Store can write it.
        Download($"{manifest.BaseURL}/{info.FileName}", info.Matches, new LocalizationRequestCallback(Store, End));

        // Frees the language for another request. If it stayed in underWay, later calls of
        // RequestBundle for it would do nothing.
        void End() => underWay.Remove(info.Locale);

        void Store(byte[] bundle)
        {
            // Comes first, so that neither a failed write nor an exception in the callback leaves
            // the language blocked.
            End();
            // Uses the manifest from the time of the request, so the version fits the downloaded
            // file even if serverManifest has changed since. A file named "x.bin" gets the path
            // "localization/x.bin".
            var entry = info.ToEntry(manifest.Version, isIncluded: false);
            // After a failed write the callback is left out, so the model keeps its previous entry
            // and does not point to a file that was not stored.
            if (TryWrite(GetAbsoluteBundlePath(entry)!, bundle))
                bundleDownloaded(entry);
        }
    }

    /// <summary>
    /// A response without data is checked as an empty array. For the manifest, that is invalid JSON
    /// and is therefore rejected.
    /// </summary>
    private void Download(string url, Func<byte[], bool> isAcceptable, LocalizationRequestCallback callback) =>
        new HttpDownloaderRequestManager(callback, url, routines, NUMBER_OF_RETRIES, RETRY_DELAY)
        {
            IsAcceptable = download => isAcceptable(download.Data ?? []),
        }.StartSending();
}
