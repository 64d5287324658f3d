/*
 * Stands for the cost of evolving a building with the icon of the first cost's resource. The
 * configuration is found by the base entity name; if it yields no cost, the question mark is
 * returned.
 */
using Tessary.Client.Game.Buildings.Evolving;
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Core.Content.Sprites.Resolvers;

public sealed class EvolvingBuildingsSpriteResolver(
    IBaseSpriteResolver sprites,
    IResourceSpriteResolver resources,
    IEvolvingBuildingsDataProvider evolvingBuildings) : IEvolvingBuildingsSpriteResolver
{
    public Sprite? GetEvolvingItemSprite(ICityEntityConfig config) =>
        evolvingBuildings.GetConfiguration(config.BaseEntityName)?.Costs.FirstOrDefault() is { } cost
            ? resources.GetSpriteForResource(cost.Type)
            : sprites.GetFallbackSprite();
}
