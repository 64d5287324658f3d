/*
 * Tells whether a tournament province is finished, being upgraded or selectable.
 */
namespace Tessary.Client.Game.WorldMap.Tournaments;

public enum TournamentProvinceState
{
    FINISHED,
    UPGRADING,
    SELECTABLE,
}
