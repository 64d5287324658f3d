using Tessary.Client.Core.Content.Assets;
using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Buildings.Entities;
using Tessary.Client.Game.City.Views.Looks;

namespace Tessary.Client.Game.City.Views;

/// <summary>
/// Finds the templates and pictures for the entities and street characters of a city. If an entity's template is missing, its
/// download is requested.
/// </summary>
public interface ICityEntityTemplateResolver
{
    Template? GetTemplateForCityEntity(ICityEntityConfig config, AssetResolution resolution);

    Template? GetTemplateForNPC(SpawnedStreetNPC npc);

    Template? GetConstructionTemplateForCityEntity(ICityEntityConfig config, AssetResolution resolution);

    /// <summary>
    /// Returns the building's picture for a dialog window, or a silhouette if there is no picture. If the window shows land
    /// around the building, pass the picture on to <see cref="CityPictures.OnLand"/>.
    /// </summary>
    Sprite GetStaticImageForCityEntity(ICityEntityConfig config);

    /// <summary>Returns the entity's own variant of the picture, at the level of the given configuration.</summary>
    Sprite GetStaticImageForCityEntity(ICityEntity entity, ICityEntityConfig config);

    /// <summary>
    /// The variant of a building's picture, from 0 to below 1. The first building of a kind looks as in the build menu. The
    /// variant of later ones depends on their id.
    /// </summary>
    double GetLook(ICityEntity entity);
}
