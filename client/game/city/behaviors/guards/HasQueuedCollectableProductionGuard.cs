/*
 * Approves a finished or collectable production, and in other states a building with collectable
 * resources still queued; null is refused.
 */
namespace Tessary.Client.Game.City.Behaviors.Guards;

public sealed class HasQueuedCollectableProductionGuard : IBehaviorGuard
{
    public bool IsApproving(ICityEntity? entity) => entity is not null &&
        (entity.State == CityEntityState.PRODUCTION_FINISHED || entity.State == CityEntityState.PRODUCING_COLLECTABLE ||
            !entity.QueueCollectableResources.IsEmpty());
}
