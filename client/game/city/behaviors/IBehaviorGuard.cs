using Tessary.Client.Game.Buildings.Entities;

namespace Tessary.Client.Game.City.Behaviors;

/// <summary>
/// A question that a condition asks about an entity, or about the game if there is none. One object answers all evaluations
/// of its condition, so it must keep no answers.
/// </summary>
public interface IBehaviorGuard
{
    bool IsApproving(ICityEntity? entity);
}
