using Tessary.Client.Core.Content.Manifests;

namespace Tessary.Client.Core.Content.Inventory;

/// <summary>Finds assets and bundles by name in the loaded manifests.</summary>
public interface IQuorAssetProvider
{
    /// <summary>Whether <see cref="IQuorManifestSetter.SetManifest"/> has been called, even with an empty array.</summary>
    bool IsInitialized { get; }

    /// <summary>Returns the asset with this name. If its alias names another asset, returns the other asset instead.</summary>
    QuorAsset? GetAsset(string referenceName);

    /// <summary>Ignores differences between upper and lower case and between slashes and backslashes.</summary>
    BundleConfig? GetBundleConfig(string assetPath, string bundleName, string? tag);

    /// <summary>Despite the name, returns a new list of all assets: city entities, user interface and sounds.</summary>
    List<QuorAsset> GetCityEntityAssets();

    bool HasAssetFileName(string fileName);
}

public interface IQuorManifestSetter
{
    /// <summary>
    /// Replaces all assets and bundles, unless the array is empty. If several assets have the same name, the first one is used.
    /// </summary>
    void SetManifest(params AssetManifest?[] manifests);
}

public abstract class AbstractQuorAssetManifestModel(AssetProviderInitializedSignal.Trigger assetProviderInitializedTrigger)
    : IQuorAssetProvider, IQuorManifestSetter
{
    private readonly OrderedDictionary<string, QuorAsset> allAssetsByReferenceName = [];
    private readonly Dictionary<string, BundleConfig> assetsByPathBundleTag = [];

    public bool IsInitialized { get; private set; }

    public static string GetBundleKey(string assetPath, string bundleName, string? tag) =>
        (assetPath.Replace('\\', '/') + bundleName + tag).ToLowerInvariant();

    public QuorAsset? GetAsset(string referenceName)
    {
        var asset = allAssetsByReferenceName.GetValueOrDefault(referenceName);
        return asset is { alias.Length: > 0 } ? allAssetsByReferenceName.GetValueOrDefault(asset.alias) : asset;
    }

    public BundleConfig? GetBundleConfig(string assetPath, string bundleName, string? tag) =>
        assetsByPathBundleTag.GetValueOrDefault(GetBundleKey(assetPath, bundleName, tag));

    public List<QuorAsset> GetCityEntityAssets() => [.. allAssetsByReferenceName.Values];

    public bool HasAssetFileName(string fileName) =>
        allAssetsByReferenceName.Values.SelectMany(asset => asset.qualities).Any(file => file.fileName == fileName)
        || assetsByPathBundleTag.Values.Any(bundle => bundle.fileName == fileName);

    public void SetManifest(params AssetManifest?[] manifests)
    {
        IsInitialized = true;
        if (manifests.Length == 0)
            return;
        Index([.. manifests.OfType<AssetManifest>()]);
        assetProviderInitializedTrigger.Fire();
    }

    /// <summary>Whether this model contains the bundles whose download strategy is called <paramref name="variant"/>.</summary>
    public abstract bool HandlesVariant(string? variant);

    protected virtual void Index(List<AssetManifest> manifests)
    {
        allAssetsByReferenceName.Clear();
        assetsByPathBundleTag.Clear();
        foreach (var manifest in manifests)
        {
            manifest.UIAssets.ForEach(Add);
            manifest.BundleConfigs.ForEach(Add);
            manifest.CityEntityAssets.ForEach(Add);
            manifest.AudioAssets.ForEach(Add);
        }
    }

    private void Add(QuorAsset asset)
    {
        if (allAssetsByReferenceName.TryAdd(asset.referenceName, asset))
            return;
        ErrorTracking.RecordException(
            "QuorAssetReferenceNameExists",
            $"AllAssetsByReferenceName dictionary of {GetType().Name} already contains referenceName {asset.referenceName}");
    }

    private void Add(BundleConfigs group)
    {
        foreach (var bundle in group.Bundles)
        {
            foreach (var asset in bundle.Assets)
                assetsByPathBundleTag.TryAdd(GetBundleKey(asset.referenceName, bundle.BundleName, group.Tag), bundle);
        }
    }
}
