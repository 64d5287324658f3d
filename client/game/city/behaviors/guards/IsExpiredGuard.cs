/*
 * Approves a building that the effects model reports as expired; null counts as not expired.
 */
using Tessary.Client.Game.Buildings.Effects;

namespace Tessary.Client.Game.City.Behaviors.Guards;

public sealed class IsExpiredGuard(IEffectsModelDataProvider effects) : IBehaviorGuard
{
    public bool IsApproving(ICityEntity? entity) => entity is not null && effects.IsCityEntityExpired(entity);
}
