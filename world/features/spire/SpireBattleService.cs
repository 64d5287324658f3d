namespace Tessary.World.Features;

internal static class SpireBattleService
{
    public static InstantSpireBattleResultVO InstantBattle(Turn turn, RequestSpireBattleServiceInstantBattle request) =>
        SpireFightRules.Begin(turn, request.pointId, request.unitSquads);

    public static InstantSpireBattleResultVO InstantNextWave(Turn turn, RequestSpireBattleServiceInstantNextWave request) =>
        SpireFightRules.GoOn(turn, request.battleId);

    public static SpireBattleStateVO GetBattle(Turn turn, RequestSpireBattleServiceGetBattle request) =>
        SpireFightRules.Describe(turn, request.battleId);
}
