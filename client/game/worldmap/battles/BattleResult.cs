/*
 * Holds a battle's outcome. Equality does not compare list contents, so results with separate but
 * equal lists differ.
 */
namespace Tessary.Client.Game.WorldMap.Battles;

public sealed record BattleResult(
    bool IsWinner, IReadOnlyList<BattleResultSlotData> PlayerUnitsSquads, IReadOnlyList<BattleResultSlotData> EnemyUnitSquads)
    : IBattleResult;
