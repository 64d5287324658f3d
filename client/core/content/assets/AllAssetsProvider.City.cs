/*
 * Finds templates and sprites of city entities in the ready providers and releases them again.
 * GetCityEntityAsset remembers which provider delivered a name, so that the next lookup tries that
 * one first. The template and preview methods also note the names they open, and
 * ReleaseAllCityEntities passes these to UnloadAsset, which forgets the remembered provider as
 * well.
 */
namespace Tessary.Client.Core.Content.Assets;

public sealed partial class AllAssetsProvider
{
    private const string STREET_PREVIEW_PREFIX = "S_", STREET_PREVIEW_ASSET_BUNDLE = "street_previews";

    /// <summary>
    /// Holds config ids and preview names alike. Names fetched directly through GetCityEntityAsset
    /// are not noted, so their callers have to use UnloadAsset.
    /// </summary>
    private readonly HashSet<string> openedCityEntityIds = [];

    public Template? GetCityEntityTemplate(string cityEntityConfigId, AssetResolution resolution)
    {
        openedCityEntityIds.Add(cityEntityConfigId);
        return GetCityEntityAsset<Template>(cityEntityConfigId, resolution);
    }

    public Template? GetConstructionTemplate(string cityEntityConfigId, AssetResolution resolution) =>
        GetConstructionId(cityEntityConfigId) is { } site && HasAnyAsset(site) ? GetCityEntityTemplate(site, resolution) : null;

    public Sprite? GetCityEntityPreview(string cityEntityConfigId)
    {
        if (GetStreetPreview(cityEntityConfigId) is { } street)
            return street;

        var previewName = CityEntityReferenceNameHelper.GetPreviewImageName(cityEntityConfigId);
        var sprite = GetCityEntityAsset<Sprite>(previewName, AssetResolution.Lowest);
        // Until the static assets are downloaded, a missing sprite may still arrive, so it is not
        // recorded as an error.
        if (sprite is null && AreAllStaticAssetsDownloaded())
        {
            ErrorTracking.RecordException(
                "CityEntityStaticImageNotFound",
                $"Static image not found for city entity with id {cityEntityConfigId} and previewName {previewName}");
            return null;
        }

        openedCityEntityIds.Add(previewName);
        return sprite;
    }

    public T? GetCityEntityAsset<T>(string assetName, AssetResolution resolution) where T : class
    {
        var remembered = usedAssetNamesToProvidersMap.GetValueOrDefault(assetName);
        if (remembered?.GetCityEntityAsset<T>(assetName, resolution) is { } again)
            return again;
        foreach (var provider in ReadyProviders)
        {
            // The remembered provider has just been asked in vain. If another one delivers, it
            // takes over the entry.
            if (provider == remembered || provider.GetCityEntityAsset<T>(assetName, resolution) is not { } asset)
                continue;
            usedAssetNamesToProvidersMap[assetName] = provider;
            return asset;
        }

        return null;
    }

    /// <summary>
    /// If file f belongs to A, and B and C are aliases of A, the result is A, B, C. An unknown,
    /// null or empty name gives an empty list.
    /// </summary>
    public List<string> GetAllCityEntityConfigIdsForFileName(string? fileName) =>
        !string.IsNullOrEmpty(fileName) && serverAssetsModel.GetCityEntityConfigIdForFileName(fileName) is { } owner
            ? [owner, .. serverAssetsModel.GetCityEntityConfigIdsWithAlias(owner)]
            : [];

    public bool HasAnyAsset(string assetName) => ReadyProviders.Any(provider => provider.HasAnyAsset(assetName));

    /// <summary>
    /// Also asks providers that are not ready, unlike HasAnyAsset. The first id that is not empty
    /// wins.
    /// </summary>
    public string? GetConstructionId(string cityEntityId) =>
        assetProviders.Select(provider => provider.GetConstructionId(cityEntityId))
            .FirstOrDefault(id => !string.IsNullOrEmpty(id));

    /// <summary>
    /// Stops at the first missing id, which is the only one logged. An empty sequence counts as
    /// available.
    /// </summary>
    public bool AreAllCityEntitiesAvailable(IEnumerable<string> cityEntityConfigIds)
    {
        if (cityEntityConfigIds.FirstOrDefault(id => !HasAnyAsset(id)) is not { } missing)
            return true;
        TagLog.Log<Tags.Assets.Disk>($"Not all assets are downloaded. Missing preview sprite: {missing}");
        return false;
    }

    public void UnloadAsset(string assetName)
    {
        foreach (var provider in ReadyProviders)
            provider.UnloadAsset(assetName);
        usedAssetNamesToProvidersMap.Remove(assetName);
    }

    public void ReleaseAllCityEntities()
    {
        // UnloadAsset does not touch this set, so the loop may call it while enumerating.
        foreach (var name in openedCityEntityIds)
            UnloadAsset(name);
        openedCityEntityIds.Clear();
    }

    /// <summary>
    /// Returns null for other ids and for streets that neither model lists; the caller then looks
    /// for an ordinary preview.
    /// </summary>
    private Sprite? GetStreetPreview(string id) => id.StartsWith(STREET_PREVIEW_PREFIX, StringComparison.Ordinal)
        && (serverAssetsModel.GetAsset(id) ?? includedAssetsModel.GetAsset(id)) is { } street
            ? GetUISprite(street.referenceName, STREET_PREVIEW_ASSET_BUNDLE)
            : null;
}
