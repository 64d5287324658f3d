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
    /// <see cref="CityPictures.ForCity"/> turns the picture into what the city shows, for example with snow in winter.
    /// </summary>
    Sprite GetStaticImageForCityEntity(ICityEntityConfig config);

    /// <summary>
    /// Returns the picture of this entity at the level of the given configuration. Entities of the same kind can have different
    /// pictures, which <see cref="GetVariant"/> selects.
    /// </summary>
    Sprite GetStaticImageForCityEntity(ICityEntity entity, ICityEntityConfig config);

    /// <summary>
    /// A number that selects one of several pictures for the building's kind. 0 selects the first picture, and a number just
    /// below 1 selects the last. The first building of a kind has the number 0, and looks as in the build menu.
    /// </summary>
    double GetVariant(ICityEntity entity);
}
