namespace Tessary.World.Features;

/// <summary>
/// The results of a fellowship in the spire: how many encounters its members have won, and how many orbs they have gathered.
/// </summary>
internal static class SpireFellows
{
    private const int Day = 86_400;

    // How many encounters computer-run players win by the end of a spire. Each of these players gets one of the numbers.
    private static readonly int[] Goals = [0, 12, 12, 20, 28, 36, 48];

    /// <summary>
    /// Whether the player joined the fellowship after the first day of the spire, too late for the player's results to count.
    /// </summary>
    public static bool IsLate(Turn turn, Occasion spire) =>
        turn.Players.FindFellowship(turn.Player.Fellowship) is { } own
        && own.Joined.GetValueOrDefault(turn.PlayerId) > spire.Start + Day;

    public static SpireShare ShareOf(SpireStand? stand, int member, Occasion spire, long now)
    {
        if (!Locals.IsLocal(member))
            return stand?.Round == spire.Id ? stand.Shares.GetValueOrDefault(member) ?? new(0, 0) : new(0, 0);
        var passed = Math.Clamp((double)(now - spire.Start) / (spire.End - spire.Start), 0, 1);
        var won = (int)(Goals[(int)((uint)(member * 31 + spire.Number * 7) % Goals.Length)] * (0.1 + 0.9 * passed));
        return new(won, SpireTower.OrbsFor(won));
    }

    public static int OrbsOf(Turn turn, Fellowship fellowship, Occasion spire, long now)
    {
        var stand = turn.Shared<SpireStand>(fellowship.Id);
        return fellowship.Members.Keys.Sum(member => ShareOf(stand, member, spire, now).Orbs)
            + (stand.Round == spire.Id ? stand.Spent : 0);
    }

    /// <summary>All fellowships that have gathered orbs, best first.</summary>
    public static List<(Fellowship Fellowship, int Orbs)> Standings(Turn turn, Occasion spire) =>
    [
        .. turn.Players.Fellowships.Select(
            each => (Fellowship: each, Orbs: OrbsOf(turn, each, spire, Math.Min(turn.Now, spire.End))))
            .Where(each => each.Orbs > 0).OrderByDescending(each => each.Orbs).ThenBy(each => each.Fellowship.Id),
    ];

    /// <summary>
    /// Updates the fellowship's results in the current spire. If this spire has just begun, first saves the results of the last
    /// one.
    /// </summary>
    public static void CatchUp(Turn turn, Fellowship fellowship, Occasion spire, SpireClimb climb)
    {
        var stand = turn.Shared<SpireStand>(fellowship.Id);
        if (stand.Round != spire.Id)
            Begin(turn, fellowship, stand, spire);
        if (climb.Won > 0 && !IsLate(turn, spire))
            stand.Shares[turn.PlayerId] = new(climb.Won, climb.Orbs);
        var lit = SpireTower.CrystalsFor(OrbsOf(turn, fellowship, spire, Math.Min(turn.Now, spire.End)));
        for (; stand.Learned < lit; stand.Learned++)
            fellowship.Experience += SpireRewards.Crystals[stand.Learned].Experience;
    }

    public static int ArchiveSize(Fellowship fellowship) =>
        Perk.Spire.AmountAt(fellowship.Perks.GetValueOrDefault(Perk.Spire.Id));

    private static void Begin(Turn turn, Fellowship fellowship, SpireStand stand, Occasion spire)
    {
        if (stand.Round != 0)
        {
            var last = turn.Calendar.Find(stand.Round);
            stand.LastOrbs = OrbsOf(turn, fellowship, last, last.End);
            var used = SpireTower.Crystals.LastOrDefault(needed => needed <= stand.LastOrbs);
            stand.Archive = Math.Min(ArchiveSize(fellowship), stand.Archive + stand.LastOrbs - used);
            if (SpireTrophies.For(stand.LastOrbs) is { } trophy)
                fellowship.Trophies[trophy] = fellowship.Trophies.GetValueOrDefault(trophy) + 1;
        }

        stand.Round = spire.Id;
        stand.Spent = 0;
        stand.Learned = 0;
        stand.Shares.Clear();
    }
}
