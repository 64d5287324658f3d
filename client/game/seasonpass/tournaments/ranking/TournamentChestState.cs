/*
 * Tells apart chests that are done, active or still locked.
 */
namespace Tessary.Client.Game.SeasonPass.Tournaments.Ranking;

public enum TournamentChestState
{
    DONE,
    ACTIVE,
    LOCKED,
}
