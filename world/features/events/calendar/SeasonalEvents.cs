namespace Tessary.World.Features;

/// <summary>
/// Lists the calendar's events for the client. An event is left out if no feature describes it in <see cref="Feature.TakeUp"/>.
/// </summary>
internal static class SeasonalEvents
{
    private static readonly Recurring[] ByInterest =
    [
        Recurring.CurrencyEvent, Recurring.Season, Recurring.Tournament, Recurring.Spire, Recurring.Challenge,
            Recurring.FellowshipAdventure,
    ];

    /// <summary>The running events that must still be announced to the player, the most interesting ones first.</summary>
    public static IEnumerable<Occasion> Unheard(Turn turn) => ByInterest.Select(turn.Calendar.Running).OfType<Occasion>()
        .Where(today => !turn.City.Occasions.ContainsKey(today.Id) && TakeUp(turn, today) is not null);

    /// <summary>The earliest time at which the next event may be announced.</summary>
    public static long NextNewsAt(Turn turn)
    {
        var isWaiting = turn.City.Occasions.Any(each => !each.Value && turn.Calendar.Find(each.Key).End > turn.Now);
        return (isWaiting ? turn.Now : turn.City.HeardOfOccasionAt) + turn.Realm.PauseBetweenEvents;
    }

    public static int IntroductionsToday(Turn turn) =>
        turn.City.HeardOfOccasionAt / Calendar.Day == turn.Now / Calendar.Day ? turn.City.IntroductionsThatDay : 0;

    public static int IntroductionsLeft(Turn turn) => Math.Max(0, turn.Realm.IntroductionsADay - IntroductionsToday(turn));

    /// <summary>The running event of this kind. Null if there is none, or if it was not announced to the player yet.</summary>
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

    /// <summary>The record of a coming, running or recent event.</summary>
    public static SeasonalEventVO? Find(Turn turn, int id) => Of(turn).Find(each => each.eventId == id)
        ?? Enum.GetValues<Recurring>().Select(turn.Calendar.Latest).Where(latest => latest.Id == id)
            .Select(latest => RecordOf(turn, latest)).FirstOrDefault();

    /// <summary>Whether an event is over. A season never is: for the client it lasts until the next season replaces it.</summary>
    public static bool IsOver(Turn turn, Occasion occasion) => occasion.Kind != Recurring.Season && occasion.End <= turn.Now;

    /// <summary>Returns the events that have ended since the last call.</summary>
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

    // The start time that the client is told. A running event that was not announced yet starts with its announcement.
    private static long StartFor(Turn turn, Occasion occasion)
    {
        var place = Unheard(turn).ToList().IndexOf(occasion);
        return place < 0 ? occasion.Start : NextNewsAt(turn)
            + Math.Min(place, IntroductionsLeft(turn)) * turn.Realm.PauseBetweenEvents;
    }
}
