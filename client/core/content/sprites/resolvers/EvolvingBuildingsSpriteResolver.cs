using Tessary.Client.Game.Model.Resources;
using Tessary.Client.Game.Trade.Evolving;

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
