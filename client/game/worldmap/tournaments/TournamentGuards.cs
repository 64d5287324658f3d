/*
 * Decides whether behaviors that depend on a running or a missing tournament apply. Both guards
 * need the unlocked feature, so before that neither approves, and both ignore the city entity.
 */
using Tessary.Client.Game.Buildings.Entities;
using Tessary.Client.Game.City.Behaviors;
using Tessary.Client.Game.Research.Features;

namespace Tessary.Client.Game.WorldMap.Tournaments;

public sealed class TournamentIsActive(IFeatureModelDataProvider features, ITournamentDataProvider tournament) : IBehaviorGuard
{
    /// <summary>
    /// Checks IsRunning rather than IsActive, so a player without a fellowship is approved too.
    /// </summary>
    public bool IsApproving(ICityEntity? entity) =>
        features.IsFeatureUnlocked(FeatureId.TOURNAMENTS_TECH) && tournament.IsRunning();
}

/// <summary>Approves if the player has unlocked tournaments, but no tournament is running.</summary>
public sealed class TournamentIsInactive(IFeatureModelDataProvider features, ITournamentDataProvider tournament)
    : IBehaviorGuard
{
    public bool IsApproving(ICityEntity? entity) =>
        features.IsFeatureUnlocked(FeatureId.TOURNAMENTS_TECH) && !tournament.IsRunning();
}
