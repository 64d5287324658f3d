namespace Tessary.World.Features;

/// <summary>The rules of adventures, in which the members of a fellowship fill chests together to cross a map.</summary>
internal static class Adventures
{
    public const string Type = "multiplayerEvent";

    /// <summary>The adventure that runs now; null if there is none, or if the player cannot take part.</summary>
    public static Occasion? Running(Turn turn) =>
        AdventuresFeature.IsOpenTo(turn) ? turn.Calendar.Running(Recurring.FellowshipAdventure) : null;

    public static AdventureStand StandOf(Turn turn) => turn.Shared<AdventureStand>(turn.Player.Fellowship);

    /// <summary>
    /// The waypoints of the fellowship's current stage. In the last stage, the endless pit, only the open ones.
    /// </summary>
    public static IEnumerable<AdventurePlace> PlacesOf(AdventureStand stand) =>
        AdventurePlace.On(stand.Stage).Where(place => stand.Stage < AdventurePlace.PitStage || stand.Pit.Contains(place.Id));

    public static AdventurePlace Find(Turn turn, string id) =>
        PlacesOf(Require(turn)).FirstOrDefault(place => place.Id == id) ?? throw Passed();

    public static bool HasChest(string? id) => id?.StartsWith("adventure_") == true;

    /// <param name="diamonds">How many diamonds the player agreed to pay for what is missing in the city's stores.</param>
    public static void Pay(Turn turn, string chestId, int amount, int diamonds = 0)
    {
        var city = turn.City;
        var stand = Require(turn);
        var (place, chest) = PlacesOf(stand).SelectMany(place => stand.ChestsOf(place).Select(chest => (place, chest)))
            .FirstOrDefault(each => each.chest.Id == chestId);
        if (place is null || !stand.IsOpen(place))
            throw Passed();
        if (amount < 1 || amount > chest.Amount - stand.In(chest))
            throw new RefusalException("That is too much", "There is no room for so much in this chest any more.");
        var missing = Math.Max(0, amount - city.Stock[chest.Resource]);
        if (diamonds != missing * chest.PriceOfOne || (missing > 0 && diamonds == 0))
            throw new RefusalException("Not enough resources", "Your stores do not hold enough for that.");
        Treasury.Pay(city, chest.Resource, amount - missing);
        Treasury.Pay(city, Resources.Premium, diamonds);
        Put(stand, place, chest, turn.PlayerId, amount);

        // A player who has helped two fellowships gets the prizes of the one with more points.
        if (city.Adventure != stand.Occasion || stand.Points >= turn.Shared<AdventureStand>(city.AdventureFellowship).Points)
            city.AdventureFellowship = turn.Player.Fellowship;
        city.Adventure = stand.Occasion;
        TellFellows(turn);
    }

    /// <summary>Adds to a chest. A waypoint whose chests are all full brings points, and the fellowship can go on.</summary>
    public static void Put(AdventureStand stand, AdventurePlace place, AdventureChest chest, int player, int amount)
    {
        if (!stand.Paid.TryGetValue(chest.Id, out var paid))
            stand.Paid[chest.Id] = paid = [];
        paid[player] = paid.GetValueOrDefault(player) + amount;
        stand.Helpers.Add(player);
        if (!stand.IsFull(place))
            return;
        stand.Points += place.PointsOn(stand.Stage);
        if (stand.Stage == AdventurePlace.PitStage)
            GoDeeper(stand, place);
        else
            stand.IsStageDone |= place.IsLast;
    }

    /// <summary>Gives the prizes of a finished stage to all members who have helped, and begins the next stage.</summary>
    public static void Collect(Turn turn)
    {
        Membership.Own(turn, Fellowship.Ambassador);
        var stand = Require(turn);
        if (!stand.IsStageDone)
            throw new RefusalException("Not yet", "Your fellowship has to finish one way across the map first.");
        LeadOn(turn, stand);
        PostStartupService.PayOwed(turn);
    }

    /// <summary>
    /// Does the same as <see cref="Collect"/> for a fellowship in which no real player may do so, or only players who have been
    /// away for days.
    /// </summary>
    public static void LetLeadersCollect(Turn turn)
    {
        if (Running(turn) is not null && StandOf(turn) is { IsStageDone: true } stand
            && !Membership.Own(turn).Members.Any(each => each.Value >= Fellowship.Ambassador && IsActivePerson(each.Key)))
            LeadOn(turn, stand);

        bool IsActivePerson(int id) =>
            !Locals.IsLocal(id) && turn.Players.Find(id) is { } player && PlayersFeature.IsActive(player, turn.Now);
    }

    public static void Recommend(Turn turn, string way)
    {
        Membership.Own(turn, Fellowship.Ambassador);
        var stand = Require(turn);
        if (!Array.Exists(AdventurePlace.Map, place => place.Way == way))
            throw new RefusalException("No such way", "There is no such way across the map.");
        stand.Way = way;
        TellFellows(turn);
    }

    private static void LeadOn(Turn turn, AdventureStand stand)
    {
        foreach (var helper in stand.Helpers.Where(id => !Locals.IsLocal(id)))
            turn.For(helper).Owe(Prize.FellowshipAdventure, AdventurePrizes.OfStage(stand.Stage));
        stand.Stage++;
        stand.IsStageDone = false;
        stand.Paid.Clear();
        stand.Helpers.Clear();
        if (stand.Stage == AdventurePlace.PitStage)
            stand.Pit = [.. AdventurePlace.Pit.Take(AdventurePlace.OpenInPit).Select(place => place.Id)];
        TellFellows(turn);
    }

    private static void TellFellows(Turn turn) => Membership.TellMembers(turn, Membership.Own(turn));

    private static AdventureStand Require(Turn turn) => Running(turn) is null
        ? throw new RefusalException("No adventure", "Your fellowship is not on an adventure.")
        : StandOf(turn);

    private static void GoDeeper(AdventureStand stand, AdventurePlace done)
    {
        foreach (var chest in stand.ChestsOf(done))
            stand.Paid.Remove(chest.Id);
        var next = Array.IndexOf(AdventurePlace.Pit, done);
        while (stand.Pit.Contains(AdventurePlace.Pit[next].Id))
            next = (next + 1) % AdventurePlace.Pit.Length;
        stand.Pit[stand.Pit.IndexOf(done.Id)] = AdventurePlace.Pit[next].Id;
    }

    private static RefusalException Passed() => new("Not there", "Your fellowship cannot give anything there now.");
}
