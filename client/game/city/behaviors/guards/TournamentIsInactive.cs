using Tessary.Client.Game.Model.Features;
using Tessary.Client.Game.SeasonPass.Tournaments;

namespace Tessary.Client.Game.City.Behaviors.Guards;

/// <summary>The player has tournaments, but none is running.</summary>
public sealed class TournamentIsInactive(IFeatureModelDataProvider features, ITournamentDataProvider tournament)
    : IBehaviorGuard
{
    public bool IsApproving(ICityEntity? entity) =>
        features.IsFeatureUnlocked(FeatureId.TOURNAMENTS_TECH) && !tournament.IsRunning();
}
