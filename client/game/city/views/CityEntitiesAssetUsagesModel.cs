using Tessary.Client.Core.Content.Assets;
using Tessary.Client.Core.Content.Manifests;

namespace Tessary.Client.Game.City.Views;

/// <summary>Holds a usage count for each bundle file. All assets and resolutions in the same file share one count.</summary>
public sealed class CityEntitiesAssetUsagesModel
{
    private readonly Dictionary<(string AssetName, AssetResolution Resolution), AssetFile> assetFileMap = [];
    private readonly Dictionary<AssetFile, AssetBundleUsageInfo> bundleUsageInfoMap = [];

    public AssetBundleUsageInfo? GetBundleUsageInfo(string assetName, AssetResolution resolution) =>
        assetFileMap.TryGetValue((assetName, resolution), out var file) ? bundleUsageInfoMap.GetValueOrDefault(file) : null;

    /// <summary>Returns the file's usage count, and creates it if there is none yet.</summary>
    public AssetBundleUsageInfo CreateBundleUsageInfo(string assetName, AssetResolution resolution, AssetFile assetFile)
    {
        assetFileMap.TryAdd((assetName, resolution), assetFile);
        bundleUsageInfoMap.TryAdd(assetFile, new AssetBundleUsageInfo(assetName, assetFile));
        return bundleUsageInfoMap[assetFile];
    }

    public void RemoveBundleUsageInfo(AssetBundleUsageInfo info) => bundleUsageInfoMap.Remove(info.AssetFile);
}
