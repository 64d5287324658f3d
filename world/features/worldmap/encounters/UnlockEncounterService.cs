namespace Tessary.World.Features;

internal static class UnlockEncounterService
{
    public static UnlockEncounterResultVO UnlockEncounterByTrading(
        Turn turn, RequestUnlockEncounterServiceUnlockEncounterByTrading request) =>
        Trade(turn, request.r, request.q, request.encounterIndex, withDiamonds: false);

    public static UnlockEncounterResultVO UnlockEncounterByTradingUsingPremium(
        Turn turn, RequestUnlockEncounterServiceUnlockEncounterByTradingUsingPremium request) =>
        Trade(turn, request.r, request.q, request.encounterIndex, withDiamonds: true);

    private static UnlockEncounterResultVO Trade(Turn turn, int column, int row, int encounter, bool withDiamonds)
    {
        if (Tournaments.Enter(turn, column, row, encounter) is { } tournament)
        {
            Treasury.Pay(turn.City, Tournaments.CostsOf(turn, tournament), withDiamonds);
            return Tournaments.Win(turn, tournament);
        }

        var province = Encounters.Get(turn.City, column, row, encounter);
        Treasury.Pay(turn.City, Encounters.CostsOf(province, encounter), withDiamonds);
        return Encounters.Solve(turn, province, encounter);
    }
}
