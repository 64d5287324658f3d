namespace Tessary.World.Features;

internal static class TournamentService
{
    public static TournamentOverviewVO GetTournamentOverview(Turn turn, RequestTournamentServiceGetTournamentOverview _) =>
        TournamentRecords.Standing(turn);

    public static ProvincesOverviewVO GetProvincesOverview(Turn turn, RequestTournamentServiceGetProvincesOverview _) =>
        TournamentRecords.Overview(turn);

    public static SeasonalEventPointsArchiveVO GetPointsArchive(Turn turn, RequestTournamentServiceGetPointsArchive _) =>
        TournamentArchive.Describe(turn);

    public static TournamentOverviewVO UnlockChestByArchive(Turn turn, RequestTournamentServiceUnlockChestByArchive request)
    {
        TournamentArchive.Unlock(turn, request.allPoints);
        return TournamentRecords.Standing(turn);
    }

    public static void InstantUpgrade(Turn turn, RequestTournamentServiceInstantUpgrade request)
    {
        if (Tournaments.Find(turn, request.r, request.q) is not { } province
            || province.SecondsLeft(turn.City) is not (> 0 and var seconds))
            throw new RefusalException("Nothing to hurry", "That province is open already.");
        Treasury.Pay(turn.City, Resources.Premium, Scouting.PriceOfHurrying(seconds));
        Tournaments.Hurry(turn, province, seconds);
    }
}
