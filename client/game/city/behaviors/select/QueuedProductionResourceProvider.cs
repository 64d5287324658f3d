/*
 * Predicts the yield of a queued production by raising each collectable resource separately, first
 * by the building's production boost and then by the pickup bonus for its base name.
 */
using Tessary.Client.Game.Buildings.Entities;
using Tessary.Client.Game.Buildings.Production;
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.City.Behaviors.Select;

public sealed class QueuedProductionResourceProvider(
    IQueuePickupBonusDataProvider pickupBonus, ICityProductionPickupDataProvider pickups, IBoostDataProvider boosts)
    : IProductionResourceProvider
{
    public ResourceCollection GetResources(ICityEntity entity) =>
        new(pickups.GetCollectableResourceCollection(entity).Select(gain => WithBonus(entity, gain)));

    private Resource WithBonus(ICityEntity entity, Resource gain)
    {
        // The boost is an amount and not a factor: a gain of 100 with a boost of 20 passes 120 to
        // the bonus calculation.
        var boosted = gain.Value + boosts.GetProductionBoostAmountForEntity(gain.Value, gain.Type, entity.Id, out _);
        return gain with { Value = pickupBonus.CalculateResultingPickup(entity.CityEntityConfig.BaseEntityName, boosted) };
    }
}
