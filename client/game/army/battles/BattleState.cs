/*
 * Tells how a battle proceeds; UNKNOWN covers texts that BattleStateHelper does not recognise.
 */
namespace Tessary.Client.Game.Army.Battles;

public enum BattleState
{
    MANUAL,
    WAVES,
    UNKNOWN,
}
