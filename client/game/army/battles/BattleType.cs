/*
 * Tells where a battle takes place; UNKNOWN covers texts that BattleTypeHelper does not recognise.
 */
namespace Tessary.Client.Game.Army.Battles;

public enum BattleType
{
    WORLD_MAP,
    TOURNAMENT,
    SPIRE,
    UNKNOWN,
}
