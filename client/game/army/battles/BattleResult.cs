/*
 * Carries the outcome of one battle or wave; the record takes the player's squads before the
 * enemy's, and a swap of these equally typed lists would still compile.
 */
namespace Tessary.Client.Game.Army.Battles;

public interface IBattleResult
{
    bool IsWinner { get; }

    IReadOnlyList<BattleResultSlotData> EnemyUnitSquads { get; }

    IReadOnlyList<BattleResultSlotData> PlayerUnitsSquads { get; }
}

public sealed record BattleResult(
    bool IsWinner, IReadOnlyList<BattleResultSlotData> PlayerUnitsSquads, IReadOnlyList<BattleResultSlotData> EnemyUnitSquads)
    : IBattleResult;
