/*
 * Finds the icon for the first resource in a building's evolving costs, which come from the data
 * provider.
 */
using Tessary.Client.Core.Content.Sprites;
using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Buildings.Evolving;

public interface IEvolvingBuildingsSpriteResolver
{
    /// <summary>The icon of the item that the player needs to evolve the building.</summary>
    Sprite? GetEvolvingItemSprite(ICityEntityConfig config);
}

public sealed class EvolvingBuildingsSpriteResolver(
    IBaseSpriteResolver sprites,
    IResourceSpriteResolver resources,
    IEvolvingBuildingsDataProvider evolvingBuildings) : IEvolvingBuildingsSpriteResolver
{
    /// <summary>
    /// Uses the fallback sprite if the building has no configuration or the configuration has no
    /// costs.
    /// </summary>
    public Sprite? GetEvolvingItemSprite(ICityEntityConfig config) =>
        evolvingBuildings.GetConfiguration(config.BaseEntityName)?.Costs.FirstOrDefault() is { } cost
            ? resources.GetSpriteForResource(cost.Type)
            : sprites.GetFallbackSprite();
}
