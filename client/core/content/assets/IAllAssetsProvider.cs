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

    /// <summary>
    /// Returns the id of the city entity whose assets the file contains, followed by the ids of all entities that share these
    /// assets.
    /// </summary>
    List<string> GetAllCityEntityConfigIdsForFileName(string? fileName);

    Template? GetConstructionTemplate(string cityEntityConfigId, AssetResolution resolution);

    /// <summary>
    /// Loads the sprite with the tag, or else the sprite without a tag. Reports an error if no manifest lists the tagged sprite,
    /// even if the untagged one is returned.
    /// </summary>
    Sprite? GetUISprite(string assetPath, string bundleName, string tag = "");

    /// <summary>
    /// Loads the sprite with the tag, or else the sprite without a tag. Reports an error if neither is in a manifest.
    /// </summary>
    Sprite? GetTagSpecificSpriteIfAvailable(string assetPath, string bundleName, string tag);

    /// <summary>
    /// Loads the sprite with the tag, or else the sprite without a tag. Returns null, without an error, if neither exists.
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
    /// Whether the required assets have been downloaded. Always true in a session without the tutorial, because the player had to
    /// wait for the download. In a session with the tutorial, only true if the optional assets have been downloaded too.
    /// </summary>
    bool CanConsiderRequiredAssetsLoaded();

    List<IAssetFileDownloadInfo> GetAllMissingRequiredAssets();

    /// <summary>Whether the files of all assets have been downloaded, except optional files.</summary>
    bool AreAllStaticAssetsDownloaded();

    bool AreAllProvidersInitialized();
}
