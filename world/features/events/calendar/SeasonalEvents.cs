namespace Tessary.World.Features;

/// <summary>
/// The calendar as the client is told of it: what is to come, what is new until the player has begun it, what runs and what is
/// over. Only what a feature takes up in <see cref="Feature.TakeUp"/> is told at all.
/// </summary>
internal static class SeasonalEvents
{
    private static readonly Recurring[] ByInterest =
    [
        Recurring.CurrencyEvent, Recurring.Season, Recurring.Tournament, Recurring.Spire, Recurring.Challenge,
            Recurring.FellowshipAdventure,
    ];

    /// <summary>The events that run but were not announced to the player yet, in the order in which they will be.</summary>
    public static IEnumerable<Occasion> Unheard(Turn turn) => ByInterest.Select(turn.Calendar.Running).OfType<Occasion>()
        .Where(today => !turn.City.Occasions.ContainsKey(today.Id) && TakeUp(turn, today) is not null);

    /// <summary>
    /// When the next event may be announced. That moves on for as long as the player has not begun the last one.
    /// </summary>
    public static long NextNewsAt(Turn turn)
    {
        var isWaiting = turn.City.Occasions.Any(each => !each.Value && turn.Calendar.Find(each.Key).End > turn.Now);
        return (isWaiting ? turn.Now : turn.City.HeardOfOccasionAt) + turn.Realm.PauseBetweenEvents;
    }

    public static int IntroductionsToday(Turn turn) =>
        turn.City.HeardOfOccasionAt / Calendar.Day == turn.Now / Calendar.Day ? turn.City.IntroductionsThatDay : 0;

    public static int IntroductionsLeft(Turn turn) => Math.Max(0, turn.Realm.IntroductionsADay - IntroductionsToday(turn));

    /// <summary>The event of a kind that runs now, if it was announced to the player.</summary>
    public static Occasion? Running(Turn turn, Recurring kind) =>
        turn.Calendar.Running(kind) is { } running && turn.City.Occasions.ContainsKey(running.Id) ? running : null;

    public static List<SeasonalEventVO> Of(Turn turn)
    {
        var noted = turn.City.Occasions.Keys.Select(turn.Calendar.Find).ToList();
        var coming = Enum.GetValues<Recurring>().Select(turn.Calendar.Next);
        return [.. noted.Concat(Unheard(turn)).Concat(coming).Select(occasion => RecordOf(turn, occasion))
            .OfType<SeasonalEventVO>()];
    }

    public static ServerResponse Total(Turn turn) => new ResponseSeasonalEventsServiceGetEvents { ResponseData = [.. Of(turn)] };

    /// <summary>The record of an event that the client knows of, or that was the latest of its kind.</summary>
    public static SeasonalEventVO? Find(Turn turn, int id) => Of(turn).Find(each => each.eventId == id)
        ?? Enum.GetValues<Recurring>().Select(turn.Calendar.Latest).Where(latest => latest.Id == id)
            .Select(latest => RecordOf(turn, latest)).FirstOrDefault();

    /// <summary>A season lasts in the client until the next takes its place.</summary>
    public static bool IsOver(Turn turn, Occasion occasion) => occasion.Kind != Recurring.Season && occasion.End <= turn.Now;

    /// <summary>
    /// The events that have ended since the player was last told. Each end is told only once, since windows close on it.
    /// </summary>
    public static List<SeasonalEventVO> TellEnds(Turn turn)
    {
        var ended = turn.City.OccasionsEnded;
        turn.City.OccasionsEnded = [];
        return [.. ended.Select(id => RecordOf(turn, turn.Calendar.Find(id))).OfType<SeasonalEventVO>()];
    }

    private static SeasonalEventVO? RecordOf(Turn turn, Occasion occasion)
    {
        if (TakeUp(turn, occasion) is not { } record)
            return null;
        record.eventId = occasion.Id;
        record.type = occasion.Type;
        record.subType = occasion.SubType;
        var start = StartFor(turn, occasion);
        record.state = start > turn.Now ? "coming"
            : occasion.End <= turn.Now ? occasion.Kind == Recurring.Season ? "last" : "end"
            : !turn.City.Occasions.TryGetValue(occasion.Id, out var hasBegun) ? "coming"
            : hasBegun ? "running"
            : "new";
        record.remainingTime = (int)Math.Max(0, (start > turn.Now ? start : occasion.End) - turn.Now);
        record.properties ??= [];
        return record;
    }

    private static SeasonalEventVO? TakeUp(Turn turn, Occasion occasion) =>
        Feature.All.Select(feature => feature.TakeUp(turn, occasion)).FirstOrDefault(taken => taken is not null);

    // For the client, an event that runs but was not announced yet starts with its announcement. Until then it can download the
    // event's pictures.
    private static long StartFor(Turn turn, Occasion occasion)
    {
        var place = Unheard(turn).ToList().IndexOf(occasion);
        return place < 0 ? occasion.Start : NextNewsAt(turn)
            + Math.Min(place, IntroductionsLeft(turn)) * turn.Realm.PauseBetweenEvents;
    }
}
