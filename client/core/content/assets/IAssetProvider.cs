namespace Tessary.Client.Core.Content.Assets;

/// <summary>
/// Gives assets out of bundles, on the main thread. An asset is a sprite, template, sound or other <see cref="IAsset{TSelf}"/>,
/// or
/// else a settings record. What is missing is reported and gives null; nothing throws.
/// </summary>
public interface IAssetProvider
{
    bool IsInitialized();

    /// <summary>In that resolution if it is on the device, else in any that is.</summary>
    T? GetCityEntityAsset<T>(string assetName, AssetResolution resolution) where T : class;

    /// <summary>Whether the asset is on the device in any resolution.</summary>
    bool HasAnyAsset(string assetName);

    string? GetConstructionId(string cityEntityId);

    /// <summary>Closes the asset's bundles and frees every picture loaded from them.</summary>
    void UnloadAsset(string assetName);

    T? GetAsset<T>(string assetPath, string bundleName, string tag = "") where T : class;

    T? GetAssetFromSoftReference<T>(AssetBundleSoftReference softReference) where T : class;

    /// <summary>Says nothing of whether it has been downloaded.</summary>
    bool IsAssetInManifest(string assetPath, string bundleName, string tag = "");

    bool IsAssetInManifest(AssetBundleSoftReference softReference);
}
