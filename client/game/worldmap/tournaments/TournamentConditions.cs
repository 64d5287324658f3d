using Tessary.Client.Game.City.Behaviors;

namespace Tessary.Client.Game.WorldMap.Tournaments;

/// <summary>Whether a tournament is on.</summary>
public sealed class TournamentConditions : BuildingConditions
{
    protected override void AddConditions()
    {
        Add("Tournament/is-active").WithGuard<TournamentIsActive>();
        Add("Tournament/is-inactive").WithGuard<TournamentIsInactive>();
    }
}
