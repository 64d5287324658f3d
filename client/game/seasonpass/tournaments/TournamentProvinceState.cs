/*
 * Tells apart the states of a province in a tournament.
 */
namespace Tessary.Client.Game.SeasonPass.Tournaments;

public enum TournamentProvinceState
{
    FINISHED,
    UPGRADING,
    SELECTABLE,
}
