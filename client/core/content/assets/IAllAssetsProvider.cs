using Tessary.Client.Core.Content.Manifests;

namespace Tessary.Client.Core.Content.Assets;

/// <summary>
/// Provides the assets of all bundles. Downloaded bundles take precedence over those that ship with the program. Counts as
/// initialized as soon as one of the two kinds is ready.
/// </summary>
public interface IAllAssetsProvider : IAssetProvider
{
    Template? GetCityEntityTemplate(string cityEntityConfigId, AssetResolution resolution);

    Sprite? GetCityEntityPreview(string cityEntityConfigId);

    /// <summary>The entity to which the file belongs, followed by the entities that share its files.</summary>
    List<string> GetAllCityEntityConfigIdsForFileName(string? fileName);

    Template? GetConstructionTemplate(string cityEntityConfigId, AssetResolution resolution);

    /// <summary>Loads the sprite with the tag, or else the one without a tag. Missing sprites are reported as errors.</summary>
    Sprite? GetUISprite(string assetPath, string bundleName, string tag = "");

    /// <summary>Like <see cref="GetUISprite"/>, but reports no error if only the sprite without the tag exists.</summary>
    Sprite? GetTagSpecificSpriteIfAvailable(string assetPath, string bundleName, string tag);

    /// <summary>
    /// Like <see cref="GetUISprite"/>, but reports no error if the sprite does not exist, neither with the tag nor without.
    /// </summary>
    Sprite? GetSpriteIfAvailable(string assetPath, string bundleName, string tag = "");

    Sprite? GetTagSpecificSpriteIfAvailableWithoutFallback(string assetPath, string bundleName, string tag);

    Sprite? GetSprite(string assetPath, string bundleName, string tag, bool isOptional);

    /// <summary>Unloads all templates and previews of city entities that have been loaded.</summary>
    void ReleaseAllCityEntities();

    bool AreAllCityEntitiesAvailable(IEnumerable<string> cityEntityConfigIds);

    bool AreAllRequiredAssetsAvailable();

    /// <summary>Whether the optional assets are available as well as the required ones.</summary>
    bool AreAllAssetsAvailable();

    /// <summary>
    /// True if all assets are available. Also true if the tutorial, which postpones downloads, has not run since the program
    /// started.
    /// </summary>
    bool CanConsiderRequiredAssetsLoaded();

    List<IAssetFileDownloadInfo> GetAllMissingRequiredAssets();

    /// <summary>Whether the files of all assets have been downloaded, except optional files.</summary>
    bool AreAllStaticAssetsDownloaded();

    bool AreAllProvidersInitialized();
}
