/*
 * Approves while a tournament is running, but only for a player who has unlocked TOURNAMENTS_TECH;
 * the entity is ignored.
 */
using Tessary.Client.Game.Research.Features;
using Tessary.Client.Game.WorldMap.Tournaments;

namespace Tessary.Client.Game.City.Behaviors.Guards;

public sealed class TournamentIsActive(IFeatureModelDataProvider features, ITournamentDataProvider tournament) : IBehaviorGuard
{
    public bool IsApproving(ICityEntity? entity) =>
        features.IsFeatureUnlocked(FeatureId.TOURNAMENTS_TECH) && tournament.IsRunning();
}
