namespace Tessary.World.Features;

internal static class SpireBattleService
{
    public static InstantSpireBattleResultVO InstantBattle(Turn turn, RequestSpireBattleServiceInstantBattle request) =>
        SpireFights.Begin(turn, request.pointId, request.unitSquads);

    public static InstantSpireBattleResultVO InstantNextWave(Turn turn, RequestSpireBattleServiceInstantNextWave request) =>
        SpireFights.GoOn(turn, request.battleId);

    public static SpireBattleStateVO GetBattle(Turn turn, RequestSpireBattleServiceGetBattle request) =>
        SpireFights.Describe(turn, request.battleId);
}
