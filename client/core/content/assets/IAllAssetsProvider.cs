using Tessary.Client.Core.Content.Manifests;

namespace Tessary.Client.Core.Content.Assets;

/// <summary>
/// All bundles as one, the downloaded before the shipped. It counts as initialised as soon as either kind is ready.
/// </summary>
public interface IAllAssetsProvider : IAssetProvider
{
    Template? GetCityEntityTemplate(string cityEntityConfigId, AssetResolution resolution);

    Sprite? GetCityEntityPreview(string cityEntityConfigId);

    /// <summary>The entity that owns the file, then those that name it as their alias.</summary>
    List<string> GetAllCityEntityConfigIdsForFileName(string? fileName);

    Template? GetConstructionTemplate(string cityEntityConfigId, AssetResolution resolution);

    /// <summary>The tagged picture, or else the one without a tag. Each miss is reported.</summary>
    Sprite? GetUISprite(string assetPath, string bundleName, string tag = "");

    /// <summary>As <see cref="GetUISprite"/>, where only the picture without a tag is sure to exist.</summary>
    Sprite? GetTagSpecificSpriteIfAvailable(string assetPath, string bundleName, string tag);

    /// <summary>As <see cref="GetUISprite"/>, where neither is sure to exist.</summary>
    Sprite? GetSpriteIfAvailable(string assetPath, string bundleName, string tag = "");

    Sprite? GetTagSpecificSpriteIfAvailableWithoutFallback(string assetPath, string bundleName, string tag);

    Sprite? GetSprite(string assetPath, string bundleName, string tag, bool isOptional);

    /// <summary>Unloads every entity template, construction site and preview that was handed out.</summary>
    void ReleaseAllCityEntities();

    bool AreAllCityEntitiesAvailable(IEnumerable<string> cityEntityConfigIds);

    bool AreAllRequiredAssetsAvailable();

    /// <summary>The optional ones too.</summary>
    bool AreAllAssetsAvailable();

    /// <summary>True whatever is on the device, unless the tutorial has run and put the required bundles off.</summary>
    bool CanConsiderRequiredAssetsLoaded();

    List<IAssetFileDownloadInfo> GetAllMissingRequiredAssets();

    /// <summary>Whether every asset's files are there, except the optional ones.</summary>
    bool AreAllStaticAssetsDownloaded();

    bool AreAllProvidersInitialized();
}
