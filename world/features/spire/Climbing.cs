namespace Tessary.World.Features;

/// <summary>How a player climbs the spire: which point is next, and what must be done there.</summary>
internal static class Climbing
{
    private const int MostChests = 4, Remembered = 4;

    /// <summary>The running spire event. Null if there is none, or if it was not announced to the player yet.</summary>
    public static Occasion? Open(Turn turn) =>
        turn.City.Has(GameParts.Spire) ? SeasonalEvents.Running(turn, Recurring.Spire) : null;

    public static SpireClimb Current(Turn turn) =>
        Open(turn) is { } spire && turn.City.Climb is { } climb && climb.Round == spire.Id
        ? climb
        : throw new RefusalException(
            "The spire is gone", "Clouds hide the spire. It will come back.", RefusalException.JustEnded);

    /// <summary>
    /// Returns the player's climb. Refuses the request unless the player is at this point, and the point is in one of these
    /// states.
    /// </summary>
    public static SpireClimb At(Turn turn, int point, params ReadOnlySpan<string> states)
    {
        var climb = Current(turn);
        return climb.Point == point && !climb.IsDone && states.Contains(climb.State)
            ? climb
            : throw new RefusalException("Not here", "There is nothing like that for you to do at this place of the spire.");
    }

    public static SpireClimb AtEncounter(Turn turn, int point, params ReadOnlySpan<string> states) =>
        At(turn, point, states) is { IsAtGate: false } climb
        ? climb : throw new RefusalException("A gate", "Nobody waits for you at a gate.");

    public static SpireClimb AtGate(Turn turn, int point) => At(turn, point, SpireClimb.Available) is { IsAtGate: true } climb
        ? climb
        : throw new RefusalException("No gate", "There is no gate at this place of the spire.");

    public static void CatchUp(Turn turn)
    {
        var city = turn.City;
        if (Locals.IsLocal(turn.PlayerId) || !city.Has(GameParts.Spire))
            return;
        var running = SeasonalEvents.Running(turn, Recurring.Spire);
        if (city.Climb is { } climb && climb.Round != running?.Id)
        {
            var ended = turn.Calendar.Find(climb.Round);
            if (turn.Players.FindFellowship(turn.Player.Fellowship) is { } fellows)
                SpireFellows.Learn(turn, fellows, ended);
            End(turn, climb, ended);
            city.Climb = null;
        }

        if (running is null)
            return;
        city.Climb ??= new SpireClimb { Round = running.Id };
        if (turn.Players.FindFellowship(turn.Player.Fellowship) is { } own)
            SpireFellows.CatchUp(turn, own, running, city.Climb);
    }

    public static void Win(Turn turn, SpireClimb climb)
    {
        var number = SpireTower.NumberOf(climb.Level, climb.Point);
        climb.State = SpireClimb.Rewarding;
        climb.Fight = null;
        climb.Talk = null;
        climb.Won++;
        climb.Orbs += SpireTower.OrbsOf(number);
        DropChest(turn, climb, number);
        if (turn.Players.FindFellowship(turn.Player.Fellowship) is { } own)
        {
            foreach (var member in own.Members.Keys.Where(member => !Locals.IsLocal(member)))
                turn.For(member);
        }

        turn.Did(new Solved($"spire {climb.Level},{climb.Point}"));
    }

    /// <summary>Moves the player to the next point, which may be on the next level.</summary>
    public static void Advance(Turn turn, SpireClimb climb)
    {
        climb.Point++;
        if (climb.IsDone && climb.Level < SpireTower.Levels)
        {
            climb.Level++;
            climb.Point = 1;
            climb.Chests.Clear();
        }

        climb.State = SpireClimb.Available;
        climb.GateOpensAt = climb.IsAtGate ? turn.Now + SpireTower.WaitAt(climb.Level, climb.Point) : 0;
    }

    /// <summary>Ends the wait at a gate. The player goes through, unless chests would stay behind.</summary>
    public static void PassGate(Turn turn, SpireClimb climb)
    {
        climb.GateOpensAt = turn.Now;
        if (!LeavesChestsBehind(climb))
            Advance(turn, climb);
    }

    public static bool LeavesChestsBehind(SpireClimb climb) =>
        climb.Point == SpireTower.PointsOf(climb.Level) && climb.Chests.Count > 0;

    /// <summary>Whether the player has reached the part of the level in which the chest lies.</summary>
    public static bool IsInReach(SpireClimb climb, SpireChest chest) =>
        chest.Location <= 1 + (climb.Point - 1) / (SpireTower.PerGate + 1);

    public static Reward ChestOfVictory(SpireClimb climb) =>
        Reward.Pool(SpireTower.ChestOf(SpireTower.NumberOf(climb.Level, climb.Point)));

    /// <summary>Called when a player is expelled from a fellowship, so that crystals earned so far still bring prizes.</summary>
    public static void KeepCrystals(Turn turn)
    {
        if (Open(turn) is { } spire && turn.City.Climb is { } climb && climb.Round == spire.Id
            && CountsFor(turn, climb, spire) is { } own)
            climb.KeptCrystals = Math.Max(climb.KeptCrystals, CrystalsOf(climb, SpireFellows.OrbsOf(turn, own, spire, turn.Now)));
    }

    private static void DropChest(Turn turn, SpireClimb climb, int number)
    {
        if (climb.Chests.Count >= MostChests || turn.Chance.Next(100) >= SpireTower.ChestChanceOf(number))
            return;
        var free = Enumerable.Range(1, MostChests).Where(place => !climb.Chests.Exists(chest => chest.Location == place))
            .ToList();
        var lot = turn.Chance.Next(100);
        var rarity = SpireRewards.Rarities.First(each => (lot -= each.Percent) < 0).Id;
        climb.Chests.Add(new SpireChest(free[turn.Chance.Next(free.Count)], rarity));
    }

    private static void End(Turn turn, SpireClimb climb, Occasion spire)
    {
        List<Reward> unopened =
        [
            .. climb.State == SpireClimb.Rewarding ? [ChestOfVictory(climb)] : Array.Empty<Reward>(),
            .. climb.Chests.Select(chest => Reward.Pool(SpireRewards.PoolOf(chest.Rarity))),
        ];
        if (unopened.Count > 0)
            turn.Owe(Prize.EventEnd, unopened);
        var own = CountsFor(turn, climb, spire);
        var outcome = own is null ? null : SpireFellows.OutcomeOf(turn, own, spire);
        List<Reward> rewards =
            [.. SpireRewards.Crystals.Take(Math.Max(climb.KeptCrystals, CrystalsOf(climb, outcome?.Orbs ?? 0)))
                .SelectMany(crystal => crystal.Rewards)];
        if (rewards.Count > 0)
            turn.Owe(Prize.Spire, rewards);
        if (outcome is null)
            return;
        turn.City.PastClimbs.Insert(
            0, new SpireResult(spire.Id, outcome.Orbs, outcome.Climbers, own!.Members.Count, rewards));
        turn.City.PastClimbs.RemoveRange(
            Math.Min(Remembered, turn.City.PastClimbs.Count), Math.Max(0, turn.City.PastClimbs.Count - Remembered));
    }

    /// <summary>The player's fellowship, or null if the player's victories do not count for it.</summary>
    private static Fellowship? CountsFor(Turn turn, SpireClimb climb, Occasion spire) =>
        climb.Won == 0 || SpireFellows.IsLate(turn, spire) ? null : turn.Players.FindFellowship(turn.Player.Fellowship);

    /// <summary>
    /// For how many crystals the player gets prizes. For each crystal, the fellowship needs enough orbs, and the player must have
    /// won <see cref="SpireTower.PerGate"/> encounters.
    /// </summary>
    private static int CrystalsOf(SpireClimb climb, int orbs) =>
        Math.Min(SpireTower.CrystalsFor(orbs), climb.Won / SpireTower.PerGate);
}
