/*
 * Approves when at least one resource in the config's provisions is a provision resource; with
 * none, or without an entity, it refuses.
 */
using Tessary.Client.Game.Resources.Provisions;

namespace Tessary.Client.Game.City.Behaviors.Guards;

public sealed class IsGivingProvisionResourceGuard(IProvisionResourcesDataProvider provisions) : IBehaviorGuard
{
    public bool IsApproving(ICityEntity? entity) =>
        entity is not null && entity.CityEntityConfig.Provisions.Resources.Ids.Exists(provisions.IsProvisionResource);
}
