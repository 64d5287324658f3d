using Tessary.Client.Core.Content.Assets;
using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Buildings.Entities;
using Tessary.Client.Game.City.Views.Looks;

namespace Tessary.Client.Game.City.Views;

/// <summary>Finds what the things of a city look like. A template that is missing is reported, and asked for.</summary>
public interface ICityEntityTemplateResolver
{
    Template? GetTemplateForCityEntity(ICityEntityConfig config, AssetResolution resolution);

    Template? GetTemplateForNPC(SpawnedStreetNPC npc);

    Template? GetConstructionTemplateForCityEntity(ICityEntityConfig config, AssetResolution resolution);

    /// <summary>
    /// A preview of the building, or a silhouette; <see cref="CityPictures.OnLand"/> is for windows that show land around it.
    /// </summary>
    Sprite GetStaticImageForCityEntity(ICityEntityConfig config);

    /// <summary>As it stands in the city, or as it would at another level.</summary>
    Sprite GetStaticImageForCityEntity(ICityEntity entity, ICityEntityConfig config);

    /// <summary>
    /// The variant of a building's picture, from 0 to below 1. The first building of a kind looks as in the build menu. The
    /// variant of later ones depends on their id.
    /// </summary>
    double GetLook(ICityEntity entity);
}
