namespace Tessary.Client.Game.Army.Battles;

public sealed record BattleResult(
    bool IsWinner, IReadOnlyList<BattleResultSlotData> PlayerUnitsSquads, IReadOnlyList<BattleResultSlotData> EnemyUnitSquads)
    : IBattleResult;
