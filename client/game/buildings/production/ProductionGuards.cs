/*
 * Yes-or-no conditions about a building, each in a class of its own behind `IBehaviorGuard`. They
 * read the building's state or config, and two of them ask an injected provider instead. Without a
 * building, each guard refuses.
 */
using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Buildings.Entities;
using Tessary.Client.Game.City.Behaviors;
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Buildings.Production;

public sealed class HasQueuedCollectableProductionGuard : IBehaviorGuard
{
    /// <summary>
    /// Waiting resources in the queue are enough, whatever state the building is in.
    /// </summary>
    public bool IsApproving(ICityEntity? entity) => entity is not null &&
        (entity.State == CityEntityState.PRODUCTION_FINISHED || entity.State == CityEntityState.PRODUCING_COLLECTABLE ||
            !entity.QueueCollectableResources.IsEmpty());
}

public sealed class IsAutoProducingGuard : IBehaviorGuard
{
    public bool IsApproving(ICityEntity? entity) => entity?.CityEntityConfig.Production is { } production &&
        (production.HasPolicy(ProductionPolicy.AUTOMATIC) || production.HasPolicy(ProductionPolicy.SWITCHABLE));
}

public sealed class IsProducingRandomProductGuard : IBehaviorGuard
{
    /// <summary>
    /// Looks at the reference product of the config, not at what the building is making now.
    /// </summary>
    public bool IsApproving(ICityEntity? entity) =>
        entity?.CityEntityConfig.Production.ReferenceProduct?.RevenueResource?.Type == ResourceType.RANDOM;
}

public sealed class IsProductionGuard : IBehaviorGuard
{
    /// <summary>
    /// The comparison with false is needed because the left side is null without a building, and
    /// null must not approve.
    /// </summary>
    public bool IsApproving(ICityEntity? entity) =>
        entity?.CityEntityConfig.Production.HasPolicy(ProductionPolicy.NONE) == false;
}

/// <summary>Approves buildings that will unlock more products at higher levels.</summary>
public sealed class HasAnnouncedProductsGuard(ICityEntityConfigsModelDataProvider configs) : IBehaviorGuard
{
    public bool IsApproving(ICityEntity? entity) =>
        entity is not null && configs.GetTeaserProducts(entity.CityEntityConfig) is not null;
}

public sealed class QueueProductionRunningGuard(IProductionQueueDataProvider queues) : IBehaviorGuard
{
    /// <summary>
    /// A building without a queue fails the pattern and is refused.
    /// </summary>
    public bool IsApproving(ICityEntity? entity) =>
        entity is not null && queues.GetProductionQueue(entity) is { IsProducing: true };
}

public sealed class ShouldTraderAnimateGuard : IBehaviorGuard
{
    /// <summary>
    /// Approves while nothing is being made or the current product is unfinished, and refuses once
    /// progress reaches 1.
    /// </summary>
    public bool IsApproving(ICityEntity? entity) =>
        entity is not null && (entity.CurrentProduct is null || entity.GetProgressStatus() < 1);
}
