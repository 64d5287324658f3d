namespace Tessary.World.Features;

/// <summary>Ranks all players who have won points in the current tournament, the best first.</summary>
internal static class TournamentRanks
{
    public static RankingVO? Own(Turn turn) => All(turn).Index().FirstOrDefault(each => each.Item.Player.Id == turn.PlayerId) is
    { Item.Points: > 0 } own ? new RankingVO { rank = own.Index + 1, points = own.Item.Points } : null;

    public static IEnumerable<RankingVO> Page(Turn turn, int start, int count) =>
        All(turn).Index().Skip(start).Take(count).Select(each => new TournamentRankingVO
        {
            rank = each.Index + 1,
            points = each.Item.Points,
            reward = each.Item.Goblets,
            player = PlayerRecords.Short(each.Item.Player),
            guildInfo = turn.Players.FindFellowship(each.Item.Player.Fellowship) is { } own
                ? FellowshipRecords.InfoOf(turn, own) : null,
        });

    private static List<(Player Player, int Points, int Goblets)> All(Turn turn)
    {
        if (turn.Calendar.Running(Recurring.Tournament) is not { } running)
            return [];
        var known = turn.SharedIds<TournamentStanding>().ToHashSet();
        var none = new TournamentStanding();
        return
        [
            .. from fellows in turn.Players.Ranked()
                   .Where(player => player.Fellowship != 0 && (known.Contains(player.Fellowship) || Locals.IsLocal(player.Id)))
                   .ToLookup(player => player.Fellowship)
               let standing = known.Contains(fellows.Key) ? turn.Shared<TournamentStanding>(fellows.Key) : none
               let shares = TournamentRounds.SharesOf(fellows.Select(player => player.Id), running, turn.Now)
               from player in fellows
               let points = standing.Occasion == running.Id
                   ? standing.Points.GetValueOrDefault(player.Id) : shares.GetValueOrDefault(player.Id)
               where points > 0
               orderby points descending, player.Id
               select (player, points, standing.Occasion == running.Id
                   ? standing.Goblets.GetValueOrDefault(player.Id) : TournamentRounds.GobletsFor(points)),
        ];
    }
}
