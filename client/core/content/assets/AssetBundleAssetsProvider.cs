using Tessary.Client.Core.Content.Inventory;
using Tessary.Client.Core.Content.Manifests;
using Tessary.Client.Core.Content.Transfer;
using Tessary.Client.Core.Frame.Tracking.Events;

namespace Tessary.Client.Core.Content.Assets;

/// <summary>
/// Loads assets from bundles. An asset is a sprite, template, sound or other <see cref="IAsset{TSelf}"/>, or a settings record.
/// Returns null for missing assets. Must be used on the main thread.
/// </summary>
public interface IAssetProvider
{
    bool IsInitialized();

    /// <summary>
    /// Loads the asset in the given resolution, or in another one if the file for this resolution is not on the device.
    /// </summary>
    T? GetCityEntityAsset<T>(string assetName, AssetResolution resolution) where T : class;

    /// <summary>Whether the asset is on the device in any resolution.</summary>
    bool HasAnyAsset(string assetName);

    string? GetConstructionId(string cityEntityId);

    /// <summary>Closes the asset's bundles and frees every picture loaded from them.</summary>
    void UnloadAsset(string assetName);

    T? GetAsset<T>(string assetPath, string bundleName, string tag = "") where T : class;

    T? GetAssetFromSoftReference<T>(AssetBundleSoftReference softReference) where T : class;

    /// <summary>Whether the asset exists, even if it has yet to be downloaded.</summary>
    bool IsAssetInManifest(string assetPath, string bundleName, string tag = "");

    bool IsAssetInManifest(AssetBundleSoftReference softReference);
}

/// <summary>Provides the assets of one manifest. Bundles stay open after an asset has been loaded from them.</summary>
public abstract class AssetBundleAssetsProvider(IQuorAssetProvider model) : IAssetProvider
{
    /// <summary>The open bundles by file name. All providers share them, and they stay open at logout.</summary>
    private static Dictionary<string, Bundle> OpenAssetBundlesDictionary => Stage.Current.Get<OpenBundles>();

    public virtual bool IsInitialized() => model.IsInitialized;

    public bool IsAssetInManifest(string assetPath, string bundleName, string tag = "") =>
        model.GetBundleConfig(assetPath, bundleName, tag)?.GetAssetForReferenceName(assetPath.Replace('\\', '/')) is not null;

    public bool IsAssetInManifest(AssetBundleSoftReference softReference) =>
        IsAssetInManifest(softReference.AssetPath, softReference.BundleName, softReference.Tag);

    public T? GetAsset<T>(string assetPath, string bundleName, string tag = "") where T : class
    {
        var bundle = model.GetBundleConfig(assetPath, bundleName, tag);
        if (bundle?.GetAssetForReferenceName(assetPath) is not { } entry)
            return null;
        var asset = GetAssetInternal<T>(assetPath, bundle, entry.pathInsideBundle);
        if (asset is null)
            DoHandleErrors(bundle);
        return asset;
    }

    public T? GetAssetFromSoftReference<T>(AssetBundleSoftReference softReference) where T : class =>
        GetAsset<T>(softReference.AssetPath, softReference.BundleName, softReference.Tag);

    public T? GetCityEntityAsset<T>(string assetName, AssetResolution resolution) where T : class
    {
        if (model.GetAsset(assetName) is not { } asset || GetAssetFileFromAsset(asset, resolution) is not { } file)
            return null;
        return GetAssetInternal<T>(asset.referenceName, file, file.pathInsideBundle)
            ?? (resolution == AssetResolution.Highest ? GetCityEntityAsset<T>(assetName, AssetResolution.Lowest) : null);
    }

    public bool HasAnyAsset(string assetName) => model.GetAsset(assetName)?.qualities.Exists(HasBundleFile) == true;

    public string? GetConstructionId(string cityEntityId) => (model.GetAsset(cityEntityId) as CityEntityAsset)?.constructionId;

    public void UnloadAsset(string assetName)
    {
        foreach (var file in model.GetAsset(assetName)?.qualities.Where(HasBundleFile) ?? [])
            Unload(file);
    }

    public void Unload(IAssetFileDownloadInfo file) => Close(file, destroyAssets: true);

    protected abstract bool HasBundleFile(IAssetFileDownloadInfo file);

    protected abstract string GetBundlePath(IAssetFileDownloadInfo file);

    /// <summary>Null if there is no such file.</summary>
    protected abstract byte[]? ReadBundleFile(string path);

    /// <summary>Called if the file is not a bundle, or does not match its description in the manifest.</summary>
    protected abstract void OnBundleDamaged(string path);

    /// <summary>Called if an asset could not be loaded from the bundle in which the manifest places it.</summary>
    protected abstract void DoHandleErrors(BundleConfig bundleConfig);

    private static void Close(IAssetFileDownloadInfo file, bool destroyAssets)
    {
        if (OpenAssetBundlesDictionary.Remove(file.FileName, out var bundle))
            bundle.Close(destroyAssets);
    }

    private AssetFile? GetAssetFileFromAsset(QuorAsset asset, AssetResolution resolution)
    {
        var preferred = resolution == AssetResolution.Highest ? asset.GetMaxSizeAssetFile() : asset.GetMinSizeAssetFile();
        return preferred is not null && HasBundleFile(preferred) ? preferred : asset.qualities.Find(HasBundleFile);
    }

    private T? GetAssetInternal<T>(string referenceName, IAssetFileDownloadInfo file, string pathInsideBundle) where T : class
    {
        if (GetBundle(file) is not { } bundle)
        {
            EventTracking.LogCustomEvent(new AssetBundleNotFoundOnDisk(referenceName, file.FileName));
            return null;
        }

        var asset = BundleContents.Load<T>(bundle.Assets, pathInsideBundle, referenceName);
        if (asset is null)
            Close(file, destroyAssets: false);
        return asset;
    }

    private Bundle? GetBundle(IAssetFileDownloadInfo file)
    {
        if (!OpenAssetBundlesDictionary.TryGetValue(file.FileName, out var bundle)
            && (bundle = LoadAssetBundle(file)) is not null)
            OpenAssetBundlesDictionary[file.FileName] = bundle;
        return bundle;
    }

    private Bundle? LoadAssetBundle(IAssetFileDownloadInfo file)
    {
        var path = GetBundlePath(file);
        try
        {
            if (!SafeFileName.IsValid(file.FileName) || !HasBundleFile(file) || ReadBundleFile(path) is not { } bytes)
            {
                TagLog.Log<Tags.Assets.Disk>($"Bundle file at {path} doesn't exist.");
                return null;
            }

            var bundle = FileCheck.Matches(bytes, file.FileSizeInBytes, file.Sha256) ? Bundle.Open(file.FileName, bytes) : null;
            if (bundle is null)
                OnBundleDamaged(path);
            return bundle;
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            ErrorTracking.RecordException(
                "AssetBundleDiskLoadException", $"Could not load {path}: {exception.Message}", exception);
            return null;
        }
    }

    private sealed class OpenBundles : Dictionary<string, Bundle>, IDisposable
    {
        public void Dispose()
        {
            foreach (var bundle in Values)
                bundle.Close(destroyAssets: true);
        }
    }
}
