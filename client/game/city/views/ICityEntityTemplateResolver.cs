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
    /// Returns the building's picture for a dialog window, or a silhouette if there is no picture.
    /// <see cref="CityPictures.OnLand"/> turns the picture into what the city shows, for example with snow in winter.
    /// </summary>
    Sprite GetStaticImageForCityEntity(ICityEntityConfig config);

    /// <summary>
    /// Returns the entity's picture at the level of the given configuration. Buildings of the same kind can look different.
    /// </summary>
    Sprite GetStaticImageForCityEntity(ICityEntity entity, ICityEntityConfig config);

    /// <summary>
    /// Determines how the building differs from others of its kind, as a number from 0 to below 1. The first building of a kind
    /// has the number 0, and looks as in the build menu.
    /// </summary>
    double GetLook(ICityEntity entity);
}
