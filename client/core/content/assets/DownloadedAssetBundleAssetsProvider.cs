/*
 * Serves assets from bundle files in the download cache. The base class looks up the manifest,
 * opens bundles and loads from them, while the overrides here say which files count as present,
 * where they lie and how their bytes are read. Presence comes from the list of downloaded files,
 * but reading checks the disk again, so a listed file that has vanished yields null.
 */
using Tessary.Client.Core.Content.Downloads;
using Tessary.Client.Core.Content.Inventory;
using Tessary.Client.Core.Content.Manifests;
using Tessary.Client.Core.Content.Strategies;
using Tessary.Client.Core.Content.Transfer;

namespace Tessary.Client.Core.Content.Assets;

public interface IDownloadedAssetBundleAssetsProvider : IAssetProvider
{
    bool HasDownloadedAsset(IAssetFileDownloadInfo file);

    /// <summary>
    /// Closes the bundle and frees everything that was loaded from it. The bundle is opened again when an asset is needed.
    /// </summary>
    void Unload(IAssetFileDownloadInfo file);
}

/// <summary>Provides the assets of downloaded bundles.</summary>
public sealed class DownloadedAssetBundleAssetsProvider(
    IServerAssetsModel serverAssets, IDownloadedFilesDataProvider downloadedFiles, Lazy<IDownloadStrategyHandler> strategies)
    : AssetBundleAssetsProvider(serverAssets), IDownloadedAssetBundleAssetsProvider
{
    /// <summary>
    /// The manifest names the files and the list says which are present, so lookups need both.
    /// </summary>
    public override bool IsInitialized() => base.IsInitialized() && downloadedFiles.IsInitialized();

    public bool HasDownloadedAsset(IAssetFileDownloadInfo file) => downloadedFiles.HasFileName(file.FileName);

    /// <summary>
    /// Steers the choice of resolution in the base class: if the largest file is not listed but a
    /// smaller one is, the smaller one is loaded.
    /// </summary>
    protected override bool HasBundleFile(IAssetFileDownloadInfo file) => HasDownloadedAsset(file);

    protected override string GetBundlePath(IAssetFileDownloadInfo file) =>
        Path.Join(QuorAssetDownloaderConfiguration.AssetCachePath, file.FileName);

    protected override byte[]? ReadBundleFile(string path) => File.Exists(path) ? File.ReadAllBytes(path) : null;

    /// <summary>
    /// Reached when the bytes fail the size and hash check or do not open as a bundle.
    /// </summary>
    protected override void OnBundleDamaged(string path)
    {
        ErrorTracking.RecordException(
            "AssetBundleFailedToRead",
            $"Likely a corrupted Download. Deleting BundlePath: {path} to ensure it's re-downloaded next start");
        WholeFile.TryDelete(path);
    }

    /// <summary>
    /// Only `GetAsset` leads here; a failed `GetCityEntityAsset` returns null without this report.
    /// </summary>
    protected override void DoHandleErrors(BundleConfig bundleConfig)
    {
        // A file outside the forced foreground set may legitimately be absent, so it is only
        // logged.
        if (!strategies.Value.GetForcedAssets(DownloadBehavior.Foreground).Contains(bundleConfig))
        {
            TagLog.Log<Tags.Assets.Disk>(
                $"Downloader - Optional asset {bundleConfig.fileName} requested but not yet downloaded.");
            return;
        }

        ErrorTracking.RecordException(
            "ForcedAssetsNotDownloaded",
            $"GetAsset was called for asset \"{bundleConfig.fileName}\" in bundle \"{bundleConfig.BundleName}\" "
            + "that was FORCED according to the strategy but not yet on disk.");
    }
}
