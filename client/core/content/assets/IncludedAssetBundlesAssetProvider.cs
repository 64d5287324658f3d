/*
 * Serves assets from the bundles in the program's own folder, read through the stage's asset
 * source instead of the download cache. The base class does the lookup and loading. Presence is
 * assumed up front, so a missing file shows only when reading it returns null.
 */
using Tessary.Client.Core.Content.Inventory;
using Tessary.Client.Core.Content.Manifests;

namespace Tessary.Client.Core.Content.Assets;

/// <summary>
/// Provides the assets of bundles that ship with the program. Damaged bundles are reported but not deleted, because they cannot
/// be downloaded again.
/// </summary>
public sealed class IncludedAssetBundlesAssetProvider(IIncludedAssetsModel includedAssets)
    : AssetBundleAssetsProvider(includedAssets)
{
    /// <summary>
    /// With every file counted as present, the base class keeps the preferred resolution whenever
    /// the manifest has one, and `HasAnyAsset` is true for an asset with at least one file.
    /// </summary>
    protected override bool HasBundleFile(IAssetFileDownloadInfo file) => true;

    protected override string GetBundlePath(IAssetFileDownloadInfo file) =>
        $"{DownloadedAssetsController.IncludedFolder}/{file.FileName}";

    protected override byte[]? ReadBundleFile(string path) => Stage.Current.Assets.Source.Read(path);

    protected override void OnBundleDamaged(string path)
    {
        TagLog.Log<Tags.Assets.LoadManifest>(
            $"Current streamingAssetsPath: {DownloadedAssetsController.IncludedFolder} "
            + $"\n Current dataPath: {Stage.Current.DataFolder}");
        ErrorTracking.RecordException(
            "AssetBundleFailedToRead", $"The shipped bundle {path} is damaged. Install the game again.");
    }

    protected override void DoHandleErrors(BundleConfig bundleConfig) => ErrorTracking.RecordException(
        "IncludedAssetNotAccessible",
        $"GetAsset was called for included asset {bundleConfig} but GetAssetInternal resulted in not on disk");
}
