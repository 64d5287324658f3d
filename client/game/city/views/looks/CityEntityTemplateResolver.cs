/*
 * Chooses the template or still picture that stands for a city entity or street character, and
 * reports those for which nothing is found. The template methods look for a downloaded asset
 * first, and use a shared template only if `CityPictures` or `WalkerLook` has a picture to fill
 * it, except for expansions, which need none. Still pictures go the other way round: a shipped
 * picture wins over a downloaded preview. Templates can be null, so callers must handle that,
 * while still pictures end in a placeholder.
 */
using Tessary.Client.Core.Content.Assets;
using Tessary.Client.Core.Content.Manifests.Download;
using Tessary.Client.Core.Frame.Tracking.Events;
using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Buildings.Entities;
using Tessary.Client.Game.Buildings.Evolving;
using Tessary.Client.Game.WorldMap.Visiting;

namespace Tessary.Client.Game.City.Views.Looks;

/// <summary>Uses an entity's own template if one was downloaded, and a shared template otherwise.</summary>
public sealed class CityEntityTemplateResolver(
    CityTemplateNotAvailableSignal.Trigger notAvailable, IAllAssetsProvider assets, IEvolvingBuildingsDataProvider evolving,
    IGameStateModelDataProvider gameState, IAssetManifestModelDataProvider manifests, ICityEntitiesModelDataProvider city,
    IVisitedPlayersCityDataProvider visitedCity)
    : ICityEntityTemplateResolver
{
    /// <summary>
    /// The sides of a street form a bit mask, so 15 = 1 + 2 + 4 + 8 is the piece that joins
    /// neighbours on all four sides.
    /// </summary>
    private const int CrossingPiece = 15;

    /// <summary>
    /// Stage 3 of an evolving building with the base name `X` gives `X_3`. Stage 0 and all other
    /// entities use the config's id.
    /// </summary>
    public string GetEntityAssetName(ICityEntityConfig config) => evolving.IsEvolvingBuilding(config) && config.EvolveStage >= 1
        ? $"{config.BaseEntityName}_{config.EvolveStage}"
        : config.Id;

    public Template? GetTemplateForCityEntity(ICityEntityConfig config, AssetResolution resolution)
    {
        var name = GetEntityAssetName(config);
        // A downloaded asset without a usable template ends here with null. It does not fall back
        // to a shared template, nor does it fire `notAvailable`.
        if (assets.HasAnyAsset(name))
            return assets.GetCityEntityTemplate(name, resolution) ?? ReportBroken(name);
        // Must come before the picture check, which would search for an expansion among the
        // buildings.
        if (config.Type.IsExpansion)
            return Shipped("Expansion");
        // The shared templates have no pictures themselves, so one is only used if there is a
        // picture to put into it.
        if (GetShippedPicture(config, resolution) is not null)
            return Shipped(config.Type == CityEntityType.STREET ? "Street" : "Building");
        EventTracking.LogCustomEvent(new RequiredBuildingAssetMissingEvent(
            name, gameState.CurrentGameStateId.ToString(), gameState.CurrentGameState?.ToString() ?? ""));
        Log.Warning(config.Type == CityEntityType.STREET
            ? $"There is no picture content/sprites/city/streets/{config.Id}_{CrossingPiece}."
            : $"There is no picture content/sprites/city/buildings/{config.BaseEntityName}_1.");
        notAvailable.Fire(name);
        return null;
    }

    public Template? GetConstructionTemplateForCityEntity(ICityEntityConfig config, AssetResolution resolution)
    {
        var name = GetEntityAssetName(config);
        if (assets.GetConstructionTemplate(name, resolution) is { } template)
            return template;
        // The shipped picture depends on the race and footprint, not on the building, so a 2x3
        // entity shares its site with others of that size.
        if (CityPictures.ConstructionSite(config, resolution) is not null)
            return Shipped("ConstructionSite");
        // Until everything is loaded, the template may merely not have arrived yet, so only the
        // signal is fired and no error is recorded.
        if (manifests.HasLoadedAllManifests() && assets.AreAllRequiredAssetsAvailable())
        {
            ErrorTracking.RecordException(
                "CityEntityConstructionTemplateNotFound", $"No template found for construction city entity with id {name}");
        }

        notAvailable.Fire(name);
        return null;
    }

    public Template? GetTemplateForNPC(SpawnedStreetNPC npc)
    {
        // `WalkerLook.Exists` tests a single picture, the first step towards the north, and takes
        // it as proof of the whole set.
        var template = assets.GetCityEntityAsset<Template>(npc.TemplateName, AssetResolution.Highest)
            ?? (WalkerLook.Exists(npc.TemplateName) ? Shipped("Walker") : null);
        if (template is null)
            EventTracking.LogCustomEvent(new NpcAssetNotAvailable(npc.TemplateName));
        return template;
    }

    /// <summary>
    /// Tries one source after another, and loads a later one only if those before it gave null.
    /// </summary>
    public Sprite GetStaticImageForCityEntity(ICityEntityConfig config) => CityPictures.ForWindow(
        (config.Type.IsExpansion ? CityPictures.Load("ground/" + config.Type, AssetResolution.Highest) : null)
        ?? GetShippedPicture(config, AssetResolution.Highest)
        ?? GetDownloadedPreview(GetEntityAssetName(config))
        ?? CityPictures.Load("markers/building_silhouette", AssetResolution.Highest) ?? Sprite.Placeholder);

    /// <summary>
    /// Streets and expansions normally have no picture among the buildings, and so reach the
    /// general overload.
    /// </summary>
    public Sprite GetStaticImageForCityEntity(ICityEntity entity, ICityEntityConfig config) =>
        CityPictures.Building(config, AssetResolution.Highest, GetVariant(entity)) is { } picture
            ? CityPictures.ForWindow(picture) : GetStaticImageForCityEntity(config);

    /// <summary>
    /// The fraction spreads neighbouring ids over the variants and stays the same for an id. With
    /// three pictures, id 3 gives 0.854, and 0.854 * 3 is cut to 2, the last picture. Id 2 gives
    /// 0.236 and the usual one. Negative ids and the first of a kind also get the usual one.
    /// </summary>
    public double GetVariant(ICityEntity entity) => entity.Id < 0 || IsFirstOfItsKind(entity) ? 0 : entity.Id * 0.618034 % 1;

    private static Template? Shipped(string name) => Stage.Current.Assets.Load<Template>("City/Views/" + name);

    private static Sprite? GetShippedPicture(ICityEntityConfig config, AssetResolution resolution) =>
        config.Type == CityEntityType.STREET
            ? CityPictures.Street(config, CrossingPiece, resolution)
            : CityPictures.Building(config, resolution);

    private bool IsFirstOfItsKind(ICityEntity entity)
    {
        var kind = entity.CityEntityConfig.BaseEntityName;
        // Ids are only compared within the city that holds the entity, which may be a visited one.
        var all = visitedCity.GetVisitedCity()?.CityEntities is { } visited && visited.Contains(entity)
            ? visited : city.CityEntities;
        for (var i = 0; i < all.Count; i++)
        {
            // The first is the one with the lowest id that is not negative, whatever the order of
            // the list. If it is removed, the next lowest takes its place and its variant becomes
            // 0.
            if (all[i].Id >= 0 && all[i].Id < entity.Id && all[i].CityEntityConfig.BaseEntityName == kind)
                return false;
        }

        return true;
    }

    private Sprite? GetDownloadedPreview(string name) => assets.HasAnyAsset(name) ? assets.GetCityEntityPreview(name) : null;

    /// <summary>
    /// Returns null in either case, so that it can end a `??` chain. The two error names separate a
    /// broken asset from one whose manifest may still be missing.
    /// </summary>
    private Template? ReportBroken(string name)
    {
        var message = $"No template found for city entity with id {name}";
        if (manifests.HasLoadedAllManifests())
            ErrorTracking.RecordException("CityEntityTemplateNotFound", message);
        else
            ErrorTracking.RecordException(
                "CityEntityTemplateNotFoundMissingManifest", message + ". Not all manifests have been loaded.");
        return null;
    }
}
