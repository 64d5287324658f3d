using Tessary.Client.Game.Buildings.Entities;

namespace Tessary.Client.Game.City.Behaviors;

/// <summary>
/// A yes-or-no question that a condition asks about an entity. Guards must be stateless, because all entities share them.
/// </summary>
public interface IBehaviorGuard
{
    bool IsApproving(ICityEntity? entity);
}
