/*
 * Serves assets from two providers, the downloaded bundles first and then the included ones.
 * GetAsset checks the manifests and asks the ready providers in that order; the sprite methods
 * build on it and decide about tags, fallbacks and whether a missing sprite is reported. The
 * availability checks compare the files listed by the strategy handlers with what the downloaded
 * provider has. Two signals trigger the check that announces that both providers are ready.
 */
using Tessary.Client.Core.Content.Inventory;
using Tessary.Client.Core.Content.Manifests;
using Tessary.Client.Core.Content.Strategies;
using Tessary.Client.Core.Frame.Tracking.Events;

namespace Tessary.Client.Core.Content.Assets;

public sealed partial class AllAssetsProvider : SignalSubscriber, IAllAssetsProvider
{
    /// <summary>
    /// The order is the priority: the first provider that delivers an asset wins.
    /// </summary>
    private readonly IAssetProvider[] assetProviders;
    /// <summary>
    /// Maps an asset name to the provider that last delivered it. GetCityEntityAsset fills it and
    /// UnloadAsset removes entries.
    /// </summary>
    private readonly Dictionary<string, IAssetProvider> usedAssetNamesToProvidersMap = [];
    /// <summary>
    /// The same object as the first entry of assetProviders, kept separately for the checks that
    /// count downloaded files only.
    /// </summary>
    private readonly IDownloadedAssetBundleAssetsProvider serverAssetsProvider;
    private readonly IServerAssetsModel serverAssetsModel;
    private readonly IIncludedAssetsModel includedAssetsModel;
    private readonly IDownloadStrategyHandler downloadStrategyHandler;
    private readonly ICityEntityDownloadStrategyHandler cityEntityDownloadStrategyHandler;
    private readonly IDownloadDataProvider downloadDataProvider;
    private readonly AllAssetProvidersInitializedSignal.Trigger allAssetProvidersInitializedTrigger;

    public AllAssetsProvider(
        IDownloadedAssetBundleAssetsProvider downloaded,
        IServerAssetsModel serverAssets,
        IIncludedAssetsModel includedAssets,
        IDownloadStrategyHandler strategies,
        ICityEntityDownloadStrategyHandler cityEntityStrategy,
        IDownloadDataProvider downloadData,
        AssetProviderInitializedSignal manifestSet,
        DownloadedFilesOnDiskCheckedSignal cacheListed,
        AllAssetProvidersInitializedSignal.Trigger allInitialized)
    {
        assetProviders = [downloaded, new IncludedAssetBundlesAssetProvider(includedAssets)];
        serverAssetsProvider = downloaded;
        serverAssetsModel = serverAssets;
        includedAssetsModel = includedAssets;
        downloadStrategyHandler = strategies;
        cityEntityDownloadStrategyHandler = cityEntityStrategy;
        downloadDataProvider = downloadData;
        allAssetProvidersInitializedTrigger = allInitialized;
        // Both signals lead to the same check, so it does not matter which of them comes first.
        Subscribe(manifestSet, OnAssetProviderInitialized);
        Subscribe(cacheListed, OnAssetProviderInitialized);
    }

    /// <summary>
    /// Evaluated anew on each enumeration, so a provider takes part as soon as it is initialized.
    /// </summary>
    private IEnumerable<IAssetProvider> ReadyProviders => assetProviders.Where(provider => provider.IsInitialized());

    /// <summary>
    /// One ready provider is enough here, whereas AreAllProvidersInitialized needs both.
    /// </summary>
    public bool IsInitialized() => Array.Exists(assetProviders, static provider => provider.IsInitialized());

    public bool AreAllProvidersInitialized() => Array.TrueForAll(assetProviders, static provider => provider.IsInitialized());

    public bool IsAssetInManifest(string assetPath, string bundleName, string tag = "") =>
        assetProviders.Any(provider => provider.IsAssetInManifest(assetPath, bundleName, tag));

    public bool IsAssetInManifest(AssetBundleSoftReference softReference) =>
        IsAssetInManifest(softReference.AssetPath, softReference.BundleName, softReference.Tag);

    public T? GetAsset<T>(string assetPath, string bundleName, string tag = "") where T : class
    {
        // Turns ui\icon into ui/icon before the manifests and providers are asked.
        var path = assetPath.Replace('\\', '/');
        // A listed asset that no ready provider can deliver gives null without an error. OfType
        // drops the nulls, and later providers are not asked after a hit.
        if (IsAssetInManifest(path, bundleName, tag))
            return ReadyProviders.Select(provider => provider.GetAsset<T>(path, bundleName, tag)).OfType<T>().FirstOrDefault();

        var message = $"The asset '{path}' in bundle '{bundleName}' for tag '{tag}' is not found";
        // Separates two errors: with all providers ready the asset is truly unlisted, otherwise
        // the manifest of an unready provider might still contain it.
        var unready = string.Join(',', assetProviders.Except(ReadyProviders).Select(provider => provider.GetType().Name));
        if (unready == "")
            ErrorTracking.RecordException("AssetOrAssetbundleNotFoundInManifests", message);
        else
            ErrorTracking.RecordException(
                "AssetProviderNotInitialized", $"Not all assetProvider ({unready}) initialized. {message}");
        return null;
    }

    public T? GetAssetFromSoftReference<T>(AssetBundleSoftReference softReference) where T : class =>
        GetAsset<T>(softReference.AssetPath, softReference.BundleName, softReference.Tag);

    public Sprite? GetUISprite(string assetPath, string bundleName, string tag = "")
    {
        var sprite = GetAsset<Sprite>(assetPath, bundleName, tag);
        if (sprite is not null || string.IsNullOrEmpty(tag))
            return sprite;
        EventTracking.LogCustomEvent(new UISpriteNotFound(assetPath, bundleName, tag));

        // Falls back to the sprite without a tag. If a manifest lists the tagged sprite, that sprite will be downloaded later, so
        // a missing untagged sprite is no error.
        return IsAssetInManifest(assetPath, bundleName, tag)
            ? GetSpriteIfAvailable(assetPath, bundleName)
            : GetAsset<Sprite>(assetPath, bundleName);
    }

    /// <summary>
    /// An unlisted tag is replaced by an empty one beforehand, so GetUISprite logs no
    /// UISpriteNotFound event for it.
    /// </summary>
    public Sprite? GetTagSpecificSpriteIfAvailable(string assetPath, string bundleName, string tag) =>
        GetUISprite(assetPath, bundleName, IsAssetInManifest(assetPath, bundleName, tag) ? tag : "");

    /// <summary>
    /// With the tag "winter" and only the untagged sprite listed, the second check passes and the
    /// untagged sprite is fetched. If neither is listed, the result is null and no error is
    /// recorded. GetUISprite calls this without a tag, and the call back into it then returns at
    /// its first check, which ends the recursion.
    /// </summary>
    public Sprite? GetSpriteIfAvailable(string assetPath, string bundleName, string tag = "") =>
        IsAssetInManifest(assetPath, bundleName, tag) || IsAssetInManifest(assetPath, bundleName)
            ? GetTagSpecificSpriteIfAvailable(assetPath, bundleName, tag)
            : null;

    public Sprite? GetTagSpecificSpriteIfAvailableWithoutFallback(string assetPath, string bundleName, string tag) =>
        IsAssetInManifest(assetPath, bundleName, tag) ? GetAsset<Sprite>(assetPath, bundleName, tag) : null;

    /// <summary>
    /// Decides how an unlisted sprite is treated: an optional one gives a silent null, a required
    /// one is recorded as an error.
    /// </summary>
    public Sprite? GetSprite(string assetPath, string bundleName, string tag, bool isOptional) =>
        isOptional ? GetSpriteIfAvailable(assetPath, bundleName, tag) : GetUISprite(assetPath, bundleName, tag);

    /// <summary>
    /// True if no files are forced, even before the downloaded provider is ready.
    /// </summary>
    public bool AreAllRequiredAssetsAvailable() => downloadStrategyHandler.GetForcedAssets().All(IsDownloaded);

    public bool AreAllAssetsAvailable() =>
        AreAllRequiredAssetsAvailable() && downloadStrategyHandler.GetOptionalAssets().All(IsDownloaded);

    /// <summary>
    /// If loading is not already allowed, the optional files must be there too, not just the
    /// required ones.
    /// </summary>
    public bool CanConsiderRequiredAssetsLoaded() =>
        downloadDataProvider.IsAllowedToLoadRequiredStrategy() || AreAllAssetsAvailable();

    /// <summary>
    /// Until the downloaded provider is initialized, this returns all forced files.
    /// </summary>
    public List<IAssetFileDownloadInfo> GetAllMissingRequiredAssets() =>
        [.. downloadStrategyHandler.GetForcedAssets().Where(file => !IsDownloaded(file))];

    /// <summary>
    /// The explicit readiness check matters for an empty list, for which All would return true too
    /// early. GetCityEntityPreview relies on this before it records a missing sprite.
    /// </summary>
    public bool AreAllStaticAssetsDownloaded() =>
        serverAssetsProvider.IsInitialized() && cityEntityDownloadStrategyHandler.GetStaticAssets().All(IsDownloaded);

    private bool IsDownloaded(IAssetFileDownloadInfo file) =>
        serverAssetsProvider.IsInitialized() && serverAssetsProvider.HasDownloadedAsset(file);

    /// <summary>
    /// Keeps no record of having fired, so a later signal fires the trigger again while both
    /// providers are ready.
    /// </summary>
    private void OnAssetProviderInitialized()
    {
        if (AreAllProvidersInitialized())
            allAssetProvidersInitializedTrigger.Fire();
    }
}
