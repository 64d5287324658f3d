/*
 * Differs from a negated TournamentIsActive: without TOURNAMENTS_TECH both guards refuse, so
 * neither fits a player who has yet to unlock tournaments.
 */
using Tessary.Client.Game.Research.Features;
using Tessary.Client.Game.WorldMap.Tournaments;

namespace Tessary.Client.Game.City.Behaviors.Guards;

/// <summary>The player has tournaments, but none is running.</summary>
public sealed class TournamentIsInactive(IFeatureModelDataProvider features, ITournamentDataProvider tournament)
    : IBehaviorGuard
{
    public bool IsApproving(ICityEntity? entity) =>
        features.IsFeatureUnlocked(FeatureId.TOURNAMENTS_TECH) && !tournament.IsRunning();
}
