/*
 * Approves once the player has unlocked the given feature; the entity is ignored and may be null.
 */
using Tessary.Client.Game.Research.Features;

namespace Tessary.Client.Game.City.Behaviors.Guards;

public sealed class HasUnlockedFeatureGuard(FeatureId featureId, IFeatureModelDataProvider features) : IBehaviorGuard
{
    public bool IsApproving(ICityEntity? entity) => features.IsFeatureUnlocked(featureId);
}
