/*
 * Gives read access to a battle's outcome, with the same slot type for both sides.
 */
namespace Tessary.Client.Game.WorldMap.Battles;

public interface IBattleResult
{
    bool IsWinner { get; }

    IReadOnlyList<BattleResultSlotData> EnemyUnitSquads { get; }

    IReadOnlyList<BattleResultSlotData> PlayerUnitsSquads { get; }
}
