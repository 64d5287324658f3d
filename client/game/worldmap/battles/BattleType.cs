/*
 * Lists where a battle belongs. An unset value is WORLD_MAP, not UNKNOWN.
 */
namespace Tessary.Client.Game.WorldMap.Battles;

public enum BattleType
{
    WORLD_MAP,
    TOURNAMENT,
    SPIRE,
    UNKNOWN,
}
