namespace Tessary.World.Features;

internal static class BattlefieldService
{
    public static InstantBattleResultVO InstantBattle(Turn turn, RequestBattlefieldServiceInstantBattle request)
    {
        var city = turn.City;
        var tournament = Tournaments.Enter(turn, request.r, request.q, request.encounterNumber);
        var province = tournament is null ? Encounters.Get(city, request.r, request.q, request.encounterNumber) : null;
        var enemies = tournament is null
            ? Encounters.EnemiesOf(province!, request.encounterNumber) : Tournaments.EnemiesOf(turn, tournament);
        var result = Warfare.Decide<InstantBattleResultVO>(turn, Warfare.Muster(city, request.unitSquads), enemies);
        if (Warfare.IsWon(result))
        {
            result.encounter_result = tournament is not null
                ? Tournaments.Win(turn, tournament)
                : Encounters.Solve(turn, province!, request.encounterNumber);
        }

        return result;
    }
}
