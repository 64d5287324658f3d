namespace Tessary.Client.Core.Content.Assets;

public interface IAllAssetsProvider
{
    /// <summary>Whether any of the providers is ready.</summary>
    bool IsInitialized();

    bool AreAllProvidersInitialized();

    bool AreAllRequiredAssetsAvailable();

    bool HasAnyAsset(string assetName);

    bool IsAssetInManifest(string assetPath, string bundleName, string tag = "");

    T? GetAsset<T>(string assetPath, string bundleName, string tag = "") where T : class;

    /// <summary>The tagged picture, or else the one without a tag.</summary>
    Sprite? GetUISprite(string assetPath, string bundleName, string tag = "");
}
