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
        var isCurrent = stand.Round == spire.Id;
        var members = MembersDuring(spire, fellowship);
        var climbers = isCurrent ? members.Union(stand.Shares.Keys) : members;
        return climbers.Sum(climber => ShareOf(stand, climber, spire, now).Orbs) + (isCurrent ? stand.Spent : 0);
    }

    /// <summary>The fellowship's result in a spire that has ended.</summary>
    public static SpireOutcome OutcomeOf(Turn turn, Fellowship fellowship, Occasion spire)
    {
        var stand = turn.Shared<SpireStand>(fellowship.Id);
        return stand.Results.GetValueOrDefault(spire.Id) ?? new(
            stand.Round == spire.Id ? OrbsOf(turn, fellowship, spire, spire.End) : stand.LastOrbs,
            MembersDuring(spire, fellowship).Count(member => ShareOf(stand, member, spire, spire.End).Won > 0));
    }

    /// <summary>All fellowships that have gathered orbs, best first.</summary>
    public static List<(Fellowship Fellowship, int Orbs)> Standings(Turn turn, Occasion spire) =>
    [
        .. turn.Players.Fellowships.Select(
            each => (Fellowship: each, Orbs: OrbsOf(turn, each, spire, Math.Min(turn.Now, spire.End))))
            .Where(each => each.Orbs > 0).OrderByDescending(each => each.Orbs).ThenBy(each => each.Fellowship.Id),
    ];

    /// <summary>
    /// Updates the fellowship's results in the current spire. First saves the results of those that have ended, also of spires
    /// during which no real member was in the game.
    /// </summary>
    public static void CatchUp(Turn turn, Fellowship fellowship, Occasion spire, SpireClimb climb)
    {
        var stand = turn.Shared<SpireStand>(fellowship.Id);
        var next = stand.Round == 0 ? spire.Number : turn.Calendar.Find(stand.Round).Number + 1;
        for (; next <= spire.Number; next++)
            Begin(turn, fellowship, stand, turn.Calendar.Get(Recurring.Spire, next));
        foreach (var member in fellowship.Members.Keys)
            stand.Shares.TryAdd(member, new(0, 0));
        if (climb.Won > 0 && !IsLate(turn, spire))
            stand.Shares[turn.PlayerId] = new(climb.Won, climb.Orbs);
        Learn(turn, fellowship, spire);
    }

    /// <summary>Gives the fellowship the experience for all crystals that were lit since the last call.</summary>
    public static void Learn(Turn turn, Fellowship fellowship, Occasion spire)
    {
        var stand = turn.Shared<SpireStand>(fellowship.Id);
        if (stand.Round != spire.Id)
            return;
        var lit = SpireTower.CrystalsFor(OrbsOf(turn, fellowship, spire, Math.Min(turn.Now, spire.End)));
        for (; stand.Learned < lit; stand.Learned++)
            fellowship.Experience += SpireRewards.Crystals[stand.Learned].Experience;
    }

    public static int ArchiveSize(Fellowship fellowship) =>
        Perk.Spire.AmountAt(fellowship.Perks.GetValueOrDefault(Perk.Spire.Id));

    // Leaves out members who have joined since the end of the spire.
    private static IEnumerable<int> MembersDuring(Occasion spire, Fellowship fellowship) =>
        fellowship.Members.Keys.Where(member => fellowship.Joined.GetValueOrDefault(member) < spire.End);

    private static void Begin(Turn turn, Fellowship fellowship, SpireStand stand, Occasion spire)
    {
        if (stand.Round != 0)
        {
            var last = turn.Calendar.Find(stand.Round);
            Learn(turn, fellowship, last);
            var outcome = OutcomeOf(turn, fellowship, last);
            stand.Results[last.Id] = outcome;
            var used = SpireTower.Crystals.LastOrDefault(needed => needed <= outcome.Orbs);
            stand.Archive = Math.Min(
                stand.Archive + outcome.Orbs - used, Math.Max(stand.Archive, ArchiveSize(fellowship)));
            if (SpireTrophies.For(outcome.Orbs) is { } trophy)
                fellowship.Trophies[trophy] = fellowship.Trophies.GetValueOrDefault(trophy) + 1;
        }

        stand.Round = spire.Id;
        stand.Spent = 0;
        stand.Learned = 0;
        stand.Shares.Clear();
    }
}
