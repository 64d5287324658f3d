using Tessary.Client.Core.Content.Assets;

namespace Tessary.Client.Game.City.Views;

/// <summary>Finds what the things of a city look like. A template that is missing is reported, and asked for.</summary>
public interface ICityEntityTemplateResolver
{
    Template? GetTemplateForCityEntity(ICityEntityConfig config, AssetResolution resolution);

    Template? GetTemplateForNPC(SpawnedStreetNPC npc);

    Template? GetConstructionTemplateForCityEntity(ICityEntityConfig config, AssetResolution resolution);

    /// <summary>A preview of the building, or a silhouette.</summary>
    Sprite GetStaticImageForCityEntity(ICityEntityConfig config);
}
