/*
 * Two behavior guards for city entities: one approves when the cap of the entity's revenue
 * resource is reached, the other when at least one id in its provisions is a provision resource.
 * Both refuse a null entity.
 */
using Tessary.Client.Game.Buildings.Entities;
using Tessary.Client.Game.City.Behaviors;
using Tessary.Client.Game.Resources.Provisions;

namespace Tessary.Client.Game.Resources;

/// <summary>Whether the storage for the building's product is full.</summary>
public sealed class IsCapReachedGuard(IResourceModel resources) : IBehaviorGuard
{
    /// <summary>
    /// An entity without a revenue resource is refused too.
    /// </summary>
    public bool IsApproving(ICityEntity? entity) =>
        entity?.GetRevenueResource() is { } revenue && resources.IsCapReached(revenue.Type);
}

public sealed class IsGivingProvisionResourceGuard(IProvisionResourcesDataProvider provisions) : IBehaviorGuard
{
    public bool IsApproving(ICityEntity? entity) =>
        entity is not null && entity.CityEntityConfig.Provisions.Resources.Ids.Exists(provisions.IsProvisionResource);
}
