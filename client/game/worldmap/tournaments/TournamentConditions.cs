using Tessary.Client.Game.City.Behaviors;
using Tessary.Client.Game.Research.Features;

namespace Tessary.Client.Game.WorldMap.Tournaments;

/// <summary>Conditions that depend on whether tournaments are unlocked, and whether one is running.</summary>
public sealed class TournamentConditions : BuildingConditions
{
    protected override void AddConditions()
    {
        Add("Tournament/has-tournaments").WithGuard<HasUnlockedFeatureGuard>(true, FeatureId.TOURNAMENTS_TECH);
        Add("Tournament/is-active").WithGuard<TournamentIsActive>();
        Add("Tournament/is-inactive").WithGuard<TournamentIsInactive>();
    }
}
