namespace Tessary.World.Features;

internal static class TournamentRecords
{
    public static ServerResponse AllProvinces(Turn turn) => new ResponseTournamentServiceUpdateAllTournamentProvinces
    {
        ResponseData = Tournaments.Provinces(turn).ConvertAll(province => Of(turn, province)),
    };

    /// <summary>
    /// Leaves out the price for opening the province earlier. The client calculates it, and would be told each time it falls.
    /// </summary>
    public static TournamentProvinceVO Of(Turn turn, TournamentProvince province) => new()
    {
        r = province.Column,
        q = province.Row,
        good_id = Territory.GoodOf(province.Column, province.Row).Id,
        distance = Territory.Distance(province.Column, province.Row),
        difficulty = Math.Clamp(1 + province.Level, 1, 5),
        total_encounters_amount = 1,
        player_encounters_amount = EncountersDone(turn, province),
        level = province.Level,
        number = province.Number,
        remainingTime = province.SecondsLeft(turn.City),
    };

    public static ServerResponse TimeOf(Turn turn, TournamentProvince province) => new ResponseWorldMapServiceUpdateTournamentTime
    {
        ResponseData = new TournamentProvinceUpdateVO
        {
            r = province.Column,
            q = province.Row,
            remainingTime = province.SecondsLeft(turn.City),
            premiumCosts = Scouting.PriceOfHurrying(province.SecondsLeft(turn.City)),
        },
    };

    public static ProvincesOverviewVO Overview(Turn turn) => new()
    {
        maxEncounters = 1,
        provinces = Tournaments.Provinces(turn).ConvertAll(province => new ProvinceProgressVO
        {
            r = province.Column,
            q = province.Row,
            number = province.Number,
            level = province.Level,
            encounters = EncountersDone(turn, province),
            upgradeTime = province.SecondsLeft(turn.City),
            rewards = province.IsFinished ? [] : RewardsOf(turn, province),
        }),
    };

    public static TournamentProvinceEncountersVO EncounterOf(Turn turn, TournamentProvince province)
    {
        var costs = Tournaments.CostsOf(turn, province);
        return new()
        {
            good_id = Territory.GoodOf(province.Column, province.Row).Id,
            encounters = [Encounters.Describe(
                turn.City, 0, costs, Tournaments.SquadSizeOf(turn, province), Tournaments.EnemiesOf(turn, province))],
            encounterRewards = PointsOf(turn, province),
            provinceRewards = RewardsOf(turn, province),
            playerSquadSize = Research.SquadSizeOf(turn.City),
            unitPremiumCosts = Recruits.Prices(turn.City),
        };
    }

    public static TournamentOverviewVO Standing(Turn turn)
    {
        if (Tournaments.Running(turn) is not { } running)
            return new() { nonParticipants = [], contributors = [], rewards = [] };
        var standing = Tournaments.StandingOf(turn);
        return new()
        {
            nonParticipants = [],
            contributors =
            [
                .. from part in PointsOfAll(turn, standing)
                   let player = turn.Players.Find(part.Key)
                   where player is not null
                   orderby part.Value descending, part.Key
                   select new TournamentContributorVO
                   {
                       player = PlayerRecords.Short(player),
                       score = part.Value,
                       trophyGoblets = standing.Goblets.GetValueOrDefault(part.Key),
                   },
            ],
            rewards = TournamentChest.Won(standing.Total, Tournaments.GoodOf(running))
                .ConvertAll(reward => reward.Record(turn.City)),
            pointsArchiveSpent = new() { points = standing.Spent },
        };
    }

    /// <summary>The points for a victory. Empty for a player who joined the fellowship too late for the tournament.</summary>
    public static List<RewardVO> PointsOf(Turn turn, TournamentProvince province) => Tournaments.IsInTime(turn)
        ? [new() { id = "points", type = "tournamentPoints", amount = Tournaments.PointsFor(province) }]
        : [];

    // The points of all members of the fellowship, even of those without any. The list is empty until the first member wins
    // points.
    private static Dictionary<int, int> PointsOfAll(Turn turn, TournamentStanding standing)
    {
        var members = standing.Points.Count > 0 ? turn.Players.FindFellowship(turn.Player.Fellowship)?.Members.Keys : null;
        return (members ?? Enumerable.Empty<int>()).Union(standing.Points.Keys)
            .ToDictionary(id => id, standing.Points.GetValueOrDefault);
    }

    private static int EncountersDone(Turn turn, TournamentProvince province) =>
        province.IsFinished || province.SecondsLeft(turn.City) > 0 ? 1 : 0;

    private static List<RewardVO> RewardsOf(Turn turn, TournamentProvince province) =>
        [.. PointsOf(turn, province), .. Tournaments.RewardsOf(turn, province).Select(reward => reward.Record(turn.City))];
}
