/*
 * Lists the states of a battle. An unset value is MANUAL, not UNKNOWN.
 */
namespace Tessary.Client.Game.WorldMap.Battles;

public enum BattleState
{
    MANUAL,
    WAVES,
    UNKNOWN,
}
