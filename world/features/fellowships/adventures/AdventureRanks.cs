namespace Tessary.World.Features;

/// <summary>Ranks the fellowships by the points that they have won in an adventure.</summary>
internal static class AdventureRanks
{
    private const int MostOfRivals = 4200;

    public static List<(Fellowship Fellowship, int Points)> Of(Turn turn, Occasion adventure)
    {
        var known = turn.SharedIds<AdventureStand>().ToHashSet();
        return
        [
            .. turn.Players.Fellowships.Select(each => (Fellowship: each, Points: known.Contains(each.Id)
                    ? PointsOf(turn.Shared<AdventureStand>(each.Id), adventure) ?? PaceOf(turn, each, adventure)
                    : PaceOf(turn, each, adventure)))
                .Where(each => each.Points > 0).OrderByDescending(each => each.Points).ThenBy(each => each.Fellowship.Id),
        ];
    }

    /// <summary>
    /// The rank of a fellowship. Without points, it comes after all others. A fellowship that was disbanded has the rank that its
    /// points are worth.
    /// </summary>
    public static int RankOf(Turn turn, int fellowship, Occasion adventure)
    {
        var all = Of(turn, adventure);
        if (all.FindIndex(each => each.Fellowship.Id == fellowship) is >= 0 and var place)
            return place + 1;
        var points = PointsOf(turn.Shared<AdventureStand>(fellowship), adventure) ?? 0;
        return all.Count(each => each.Points > points) + 1;
    }

    public static List<RankingVO> Records(Turn turn, bool isPrevious)
    {
        var latest = turn.Calendar.Latest(Recurring.FellowshipAdventure);
        if (!isPrevious && latest.End <= turn.Now)
            return [];

        // Even during the first adventure, there is a ranking of a previous one. This ranking contains only computer-run
        // fellowships.
        var asked = isPrevious && latest.End > turn.Now
            ? turn.Calendar.Get(Recurring.FellowshipAdventure, latest.Number - 1) : latest;
        return
        [
            .. Of(turn, asked).Select((each, index) => new GuildEventRankingVO
            {
                rank = index + 1,
                points = each.Points,
                guildInfo = FellowshipRecords.InfoOf(turn, each.Fellowship),
                rewards = [.. AdventurePrizes.OfRank(index + 1).Select(reward => reward.Record<RewardVO>((People?)null))],
            }),
        ];
    }

    private static int? PointsOf(AdventureStand stand, Occasion adventure) =>
        stand.Occasion == adventure.Id ? stand.Points : stand.Results.GetValueOrDefault(adventure.Id)?.Points;

    // The points of a fellowship that has only computer-run members. They grow while the adventure lasts.
    private static int PaceOf(Turn turn, Fellowship fellowship, Occasion adventure)
    {
        if (!fellowship.Members.Keys.All(Locals.IsLocal))
            return 0;
        var passed = 0.05 + 0.95 * Math.Clamp((double)(turn.Now - adventure.Start) / (adventure.End - adventure.Start), 0, 1);
        var zeal = Territory.Lot(fellowship.Id, adventure.Number, 0) % 1000 / 1000.0;
        return (int)(MostOfRivals * passed * zeal);
    }
}
