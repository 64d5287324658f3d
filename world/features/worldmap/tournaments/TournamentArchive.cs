namespace Tessary.World.Features;

/// <summary>
/// Points that a fellowship saves from one tournament to the next. A perk of the fellowship determines how many it can save.
/// </summary>
internal static class TournamentArchive
{
    public static SeasonalEventPointsArchiveVO Describe(Turn turn)
    {
        var standing = Tournaments.StandingOf(turn);
        var size = SizeOf(Membership.Own(turn));
        return new() { points = Math.Min(standing.Archive, size), size = size, pointsToUnlock = Missing(standing) };
    }

    /// <param name="expectedPoints">The number of points needed for the chest that the player wants to unlock.</param>
    public static void Unlock(Turn turn, int expectedPoints)
    {
        var own = Membership.Own(turn, Fellowship.Mage);
        var standing = Tournaments.StandingOf(turn);
        if (!Tournaments.IsInTime(turn) || Missing(standing) == 0 || expectedPoints != TournamentChest.Next(standing.Total))
            throw new RefusalException("Already unlocked", "There is no such chest to unlock any more.");
        var price = Missing(standing);
        if (Math.Min(standing.Archive, SizeOf(own)) < price)
            throw new RefusalException("Not enough points", "Your fellowship's archive does not hold enough points.");
        standing.Archive -= price;
        standing.Spent += price;
        TellFellows(turn);
    }

    /// <summary>How many points a fellowship has beyond those that were needed for its last chest.</summary>
    public static int LeftOver(int total) => total - TournamentChest.Reached(total);

    public static void TellFellows(Turn turn)
    {
        if (turn.Players.FindFellowship(turn.Player.Fellowship) is { } own)
            Membership.TellMembers(turn, own);
    }

    public static int SizeOf(Fellowship fellowship) =>
        Perk.TournamentArchive.AmountAt(fellowship.Perks.GetValueOrDefault(Perk.TournamentArchive.Id));

    private static int Missing(TournamentStanding standing) => Math.Max(0, TournamentChest.Next(standing.Total) - standing.Total);
}
