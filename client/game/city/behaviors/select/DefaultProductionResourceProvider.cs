/*
 * Takes the expected yield straight from the pickup data, without the boost and bonus that
 * QueuedProductionResourceProvider works in.
 */
using Tessary.Client.Game.Buildings.Entities;
using Tessary.Client.Game.Buildings.Production;
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.City.Behaviors.Select;

public sealed class DefaultProductionResourceProvider(ICityProductionPickupDataProvider pickups) : IProductionResourceProvider
{
    public ResourceCollection GetResources(ICityEntity entity) => pickups.GetCollectableResourceCollection(entity);
}
