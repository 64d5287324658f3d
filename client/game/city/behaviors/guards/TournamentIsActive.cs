using Tessary.Client.Game.Model.Features;
using Tessary.Client.Game.SeasonPass.Tournaments;

namespace Tessary.Client.Game.City.Behaviors.Guards;

public sealed class TournamentIsActive(IFeatureModelDataProvider features, ITournamentDataProvider tournament) : IBehaviorGuard
{
    public bool IsApproving(ICityEntity? entity) =>
        features.IsFeatureUnlocked(FeatureId.TOURNAMENTS_TECH) && tournament.IsRunning();
}
