using Tessary.Client.Game.Buildings.Effects;
using Tessary.Client.Game.Buildings.Entities;
using Tessary.Client.Game.Buildings.Production;
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.City.Behaviors.Select;

public sealed class TraderProductionResourceProvider(IEffectsModelDataProvider effects, ICityProductionPickupDataProvider pickups)
    : IProductionResourceProvider
{
    public ResourceCollection GetResources(ICityEntity entity) =>
        new(pickups.GetCollectableResourceCollection(entity).Select(gain => WithBonus(entity, gain)));

    private Resource WithBonus(ICityEntity entity, Resource gain)
    {
        var config = entity.CityEntityConfig;
        var bonus = effects.GetFirstEffectAdditionalValue(
            EffectActionName.PER_PICKUP_BONUS, gain.Value, config.BaseEntityName,
            config.Production.GetIdByResourceType(gain.Type));
        return gain with { Value = gain.Value + (int)bonus };
    }
}
