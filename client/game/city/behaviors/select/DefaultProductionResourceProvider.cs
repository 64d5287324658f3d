using Tessary.Client.Game.City.Production;
using Tessary.Client.Game.Model.Resources;

namespace Tessary.Client.Game.City.Behaviors.Select;

public sealed class DefaultProductionResourceProvider(ICityProductionPickupDataProvider pickups) : IProductionResourceProvider
{
    public ResourceCollection GetResources(ICityEntity entity) => pickups.GetCollectableResourceCollection(entity);
}
