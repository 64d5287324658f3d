/*
 * Approves when the reference product's revenue is of type RANDOM; a missing entity, product or
 * revenue gives false.
 */
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.City.Behaviors.Guards;

public sealed class IsProducingRandomProductGuard : IBehaviorGuard
{
    public bool IsApproving(ICityEntity? entity) =>
        entity?.CityEntityConfig.Production.ReferenceProduct?.RevenueResource?.Type == ResourceType.RANDOM;
}
