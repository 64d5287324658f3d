namespace Tessary.World.Features;

/// <summary>Weekly contests in which the members of a fellowship collect points for shared rewards.</summary>
internal static class Tournaments
{
    /// <summary>How long a province stays closed after a victory. A wonder of the city can shorten this time.</summary>
    public const int SecondsToOpen = 57_600;

    public const string Goblets = "tournament_goblets";

    /// <summary>The client's name for the state of a player who joined the fellowship too late for the tournament.</summary>
    public const string TooLate = "join_guild_after_tournament_start";

    private const int OpenAtFirst = 2;

    /// <summary>The current tournament. Null if there is none, or if the player cannot take part.</summary>
    public static Occasion? Running(Turn turn) =>
        turn.City.Tournament is { } play && turn.Player.Fellowship != 0
            && turn.Calendar.Running(Recurring.Tournament) is { } running && running.Id == play.Occasion
            ? running
            : null;

    /// <summary>The provinces of the player's current tournament, sorted by their numbers.</summary>
    public static List<TournamentProvince> Provinces(Turn turn)
    {
        if (Running(turn) is null)
            return [];
        var played = turn.City.Tournament!.Provinces;
        var free = Enumerable.Range(1, OpenAtFirst + played.Sum(province => province.Level))
            .Except(played.Select(province => province.Number));
        var others = turn.City.Provinces.Where(province =>
            province.IsCleared && !played.Exists(each => (each.Column, each.Row) == (province.Column, province.Row)));
        return
        [
            .. free.Zip(others, (number, province) => new TournamentProvince(province.Column, province.Row, number, 0, 0))
                .Concat(played).OrderBy(province => province.Number),
        ];
    }

    public static TournamentProvince? Find(Turn turn, int column, int row) =>
        Provinces(turn).Find(province => (province.Column, province.Row) == (column, row));

    /// <summary>Finds the tournament province in this cell. Refuses the request if the province is not open.</summary>
    /// <returns>Null if the cell has no tournament province.</returns>
    public static TournamentProvince? Enter(Turn turn, int column, int row, int encounter)
    {
        if (Find(turn, column, row) is not { } province)
            return null;
        if (encounter != 0 || province.IsFinished || province.SecondsLeft(turn.City) > 0)
            throw new RefusalException("Closed", "This province is not ready for the next round of the tournament.");
        return province;
    }

    /// <summary>The points for winning a province's next level.</summary>
    public static int PointsFor(TournamentProvince province) => 20 + 5 * province.Level;

    /// <summary>The rewards for winning a province's next level, besides the points.</summary>
    public static List<Reward> RewardsOf(Turn turn, TournamentProvince province)
    {
        var level = province.Level + 1;
        return
        [
            Reward.Of(GoodOf(Running(turn)!).Relic, 1 + level),
            Reward.Of(Goblets, (level + 1) / 2),
            .. level % 3 == 0 ? [Reward.Of(Resources.Knowledge, level / 3)] : (Reward[])[],
        ];
    }

    /// <summary>The price for winning a province's next level without a battle.</summary>
    public static Amounts CostsOf(Turn turn, TournamentProvince province)
    {
        var chapter = Research.ChapterOf(turn.City);
        var level = province.Level + 1;
        var good = GoodOf(Running(turn)!);
        return new()
        {
            [Resources.Supplies] = 40 * chapter * level,
            [good.Id] = 4 * chapter * (level + 1) / good.Quality,
            [Good.Of(good.Quality, good.Chain + province.Number).Id] = 4 * chapter * (level + 2) / good.Quality,
        };
    }

    public static List<BattleSquad> EnemiesOf(Turn turn, TournamentProvince province)
    {
        var level = province.Level + 1;
        return
        [
            .. Outlaws.Band(
                Territory.Lot(province.Column, province.Row, 17 * level), Math.Min(5, 2 + level / 2),
                1 + level / 3, SquadSizeOf(turn, province)),
        ];
    }

    /// <summary>The size of the opponents' squads, which grows with the province's level and number.</summary>
    public static int SquadSizeOf(Turn turn, TournamentProvince province) =>
        Math.Max(1, Research.SquadSizeOf(turn.City) * (30 + 11 * province.Level + 2 * province.Number) / 100);

    public static UnlockEncounterResultVO Win(Turn turn, TournamentProvince province)
    {
        var city = turn.City;
        var play = city.Tournament!;
        var result = new UnlockEncounterResultVO
        {
            r = province.Column,
            q = province.Row,
            encounterRewards = [],
            provinceRewards = [.. TournamentRecords.PointsOf(turn, province), .. turn.Give(RewardsOf(turn, province))],
            premiumCosts = [],
        };
        if (IsInTime(turn))
            Score(turn, PointsFor(province), RewardsOf(turn, province).Find(reward => reward.Id == Goblets)!.Amount);
        city.TournamentWins++;
        play.Provinces.Remove(province);
        play.Provinces.Add(province with { Level = province.Level + 1, Due = city.Now + SecondsToOpenIn(city) });
        city.Did(new Solved($"tournament {province.Column},{province.Row}"));

        // The client must know the new levels before it celebrates the victory.
        turn.Responses.Add(TournamentRecords.AllProvinces(turn));
        turn.SendsResponsesFirst = true;
        return result;
    }

    public static int SecondsToOpenIn(City city) =>
        SecondsToOpen + (int)MathF.Round(WonderEffects.Of(city, WonderEffects.Arenas) * SecondsToOpen);

    /// <summary>Lets a province open earlier.</summary>
    public static void Hurry(Turn turn, TournamentProvince province, long seconds)
    {
        var play = turn.City.Tournament!;
        play.Provinces[play.Provinces.IndexOf(province)] = province with { Due = Math.Max(turn.Now, province.Due - seconds) };
        turn.Responses.Add(TournamentRecords.TimeOf(turn, Find(turn, province.Column, province.Row)!));
    }

    /// <summary>Whether the player's points count for the fellowship.</summary>
    public static bool IsInTime(Turn turn) => Running(turn) is { } running
        && (running.Id == turn.City.FirstTournament || JoinedAt(turn) <= running.Start);

    public static TournamentStanding StandingOf(Turn turn) => turn.Shared<TournamentStanding>(turn.Player.Fellowship);

    public static Good GoodOf(Occasion occasion) => Array.Find(Good.All, good => good.Id == occasion.SubType)!;

    private static long JoinedAt(Turn turn) =>
        turn.Players.FindFellowship(turn.Player.Fellowship)?.Joined.GetValueOrDefault(turn.PlayerId) ?? long.MaxValue;

    private static void Score(Turn turn, int points, int goblets)
    {
        var play = turn.City.Tournament!;
        var standing = StandingOf(turn);
        play.Fellowship = turn.Player.Fellowship;
        play.Points += points;
        standing.Points[turn.PlayerId] = standing.Points.GetValueOrDefault(turn.PlayerId) + points;
        standing.Goblets[turn.PlayerId] = standing.Goblets.GetValueOrDefault(turn.PlayerId) + goblets;
        TournamentArchive.TellFellows(turn);
    }
}
