using Tessary.Client.Core.Content.Assets;
using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Buildings.Entities;
using Tessary.Client.Game.City.Views.Looks;

namespace Tessary.Client.Game.City.Views;

/// <summary>Finds the templates and pictures for the entities and street characters of a city.</summary>
public interface ICityEntityTemplateResolver
{
    Template? GetTemplateForCityEntity(ICityEntityConfig config, AssetResolution resolution);

    Template? GetTemplateForNPC(SpawnedStreetNPC npc);

    Template? GetConstructionTemplateForCityEntity(ICityEntityConfig config, AssetResolution resolution);

    /// <summary>Returns the building's picture for a dialog window.</summary>
    /// <seealso cref="CityPictures.ForCity"/>
    Sprite GetStaticImageForCityEntity(ICityEntityConfig config);

    /// <summary>Returns the picture of this building at the level of the configuration.</summary>
    Sprite GetStaticImageForCityEntity(ICityEntity entity, ICityEntityConfig config);

    /// <summary>A number from 0 to just below 1, which selects one of several pictures for the building's kind.</summary>
    double GetVariant(ICityEntity entity);
}
