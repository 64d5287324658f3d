/*
 * Approves when the player is in a guild and has unlocked the given feature; the entity isn't
 * looked at and may be null.
 */
using Tessary.Client.Game.Fellowships;
using Tessary.Client.Game.Research.Features;

namespace Tessary.Client.Game.City.Behaviors.Guards;

public sealed class CanAccessRankingGuard(FeatureId featureId, IFeatureModelDataProvider features, IOwnGuildDataProvider guild)
    : IBehaviorGuard
{
    public bool IsApproving(ICityEntity? entity) => guild.IsInGuild && features.IsFeatureUnlocked(featureId);
}
