using Tessary.Client.Game.Buildings.Entities;

namespace Tessary.Client.Game.City.Behaviors;

/// <summary>
/// A yes-or-no question that a condition asks about an entity, or about the game if the entity is null. Guards must be stateless,
/// because a condition uses the same guard object for all entities.
/// </summary>
public interface IBehaviorGuard
{
    bool IsApproving(ICityEntity? entity);
}
