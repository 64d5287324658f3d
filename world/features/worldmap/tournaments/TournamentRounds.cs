namespace Tessary.World.Features;

/// <summary>
/// Everything that happens in a tournament as time passes: computer-run members of fellowships win points, and in the end there
/// are prizes.
/// </summary>
internal static class TournamentRounds
{
    /// <summary>A fellowship's computer-run members win about <c>FellowsTotal</c> points together in a tournament.</summary>
    private const int FellowsTotal = 1700, SecondsPerStep = 600, PointsPerStep = 5;

    public static void CatchUp(Turn turn)
    {
        var city = turn.City;
        var running = turn.Calendar.Running(Recurring.Tournament);
        if (turn.Player.Fellowship != 0)
            CatchUp(turn, turn.Players.FindFellowship(turn.Player.Fellowship), Tournaments.StandingOf(turn), running);
        if (city.Tournament is { } last && last.Occasion != running?.Id)
        {
            city.Tournament = null;
            Reward(turn, last);
        }

        if (SeasonalEvents.Running(turn, Recurring.Tournament) is not { } open || !TournamentsFeature.IsOpenTo(city))
            return;
        if (city.FirstTournament == 0)
            city.FirstTournament = open.Id;
        city.Tournament ??= new() { Occasion = open.Id };
    }

    /// <summary>How many points each computer-run member has won so far. One member never plays, and is left out.</summary>
    public static Dictionary<int, int> SharesOf(IEnumerable<int> members, Occasion occasion, long now)
    {
        var fellows = members.Where(Locals.IsLocal).Order().Skip(1).ToList();
        var steps = (Math.Min(now, occasion.End) - occasion.Start) / SecondsPerStep;
        var share = Math.Pow((double)steps * SecondsPerStep / (occasion.End - occasion.Start), 0.8);
        var zeal = fellows.ToDictionary(id => id, id => 2 + Territory.Lot(id, occasion.Id, 0) % 7);
        var total = zeal.Values.Sum();
        return zeal.ToDictionary(
            each => each.Key, each => (int)(FellowsTotal * share * each.Value / total) / PointsPerStep * PointsPerStep);
    }

    public static int GobletsFor(int points) => points / 30;

    private static void CatchUp(Turn turn, Fellowship? fellowship, TournamentStanding standing, Occasion? running)
    {
        if (fellowship is null)
            return;

        // The computer-run members also play in tournaments during which no real member was in the game.
        var next = standing.Occasion != 0 ? turn.Calendar.Find(standing.Occasion)
            : standing.Results.Count > 0 ? After(turn, standing.Results.Keys.Max()) : null;
        for (; next?.End <= turn.Now; next = After(turn, next.Id))
        {
            standing.Occasion = next.Id;
            Close(turn, fellowship, standing);
        }

        if (running is null)
            return;
        standing.Occasion = running.Id;
        LetFellowsPlay(turn, fellowship, standing, running);
    }

    private static Occasion After(Turn turn, int tournament) =>
        turn.Calendar.Get(Recurring.Tournament, turn.Calendar.Find(tournament).Number + 1);

    private static void Close(Turn turn, Fellowship fellowship, TournamentStanding standing)
    {
        var ended = turn.Calendar.Find(standing.Occasion);
        LetFellowsPlay(turn, fellowship, standing, ended);
        var total = standing.Total;
        standing.Results[standing.Occasion] = total;
        standing.Archive = Math.Min(
            standing.Archive + TournamentArchive.LeftOver(total),
            Math.Max(standing.Archive, TournamentArchive.SizeOf(fellowship)));
        fellowship.Experience += TournamentChest.ExperienceFor(total);
        foreach (var trophy in TournamentTrophies.For(total))
            fellowship.Trophies[trophy] = fellowship.Trophies.GetValueOrDefault(trophy) + 1;
        standing.Occasion = 0;
        standing.Spent = 0;
        standing.Points = [];
        standing.Goblets = [];
    }

    private static void Reward(Turn turn, TournamentPlay play)
    {
        if (play.Points == 0)
            return;
        var standing = turn.Shared<TournamentStanding>(play.Fellowship);
        if (standing.Occasion == play.Occasion && turn.Players.FindFellowship(play.Fellowship) is { } left)
            Close(turn, left, standing);

        // A fellowship that was disbanded during the tournament stays as it was, and its members still get their prizes.
        var total = standing.Occasion == play.Occasion ? standing.Total : standing.Results.GetValueOrDefault(play.Occasion);
        var rewards = TournamentChest.Won(total, Tournaments.GoodOf(turn.Calendar.Find(play.Occasion)));
        if (rewards.Count > 0)
            turn.Owe(Prize.Tournament, rewards);
    }

    private static void LetFellowsPlay(Turn turn, Fellowship fellowship, TournamentStanding standing, Occasion occasion)
    {
        foreach (var (id, points) in SharesOf(fellowship.Members.Keys, occasion, turn.Now))
        {
            if (points <= standing.Points.GetValueOrDefault(id))
                continue;
            standing.Points[id] = points;
            standing.Goblets[id] = GobletsFor(points);
        }
    }
}
