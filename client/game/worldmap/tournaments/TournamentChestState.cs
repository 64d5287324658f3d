/*
 * Gives a chest one of three states; an unset value reads as DONE.
 */
namespace Tessary.Client.Game.WorldMap.Tournaments;

public enum TournamentChestState
{
    DONE,
    ACTIVE,
    LOCKED,
}
