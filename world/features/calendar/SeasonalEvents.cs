namespace Tessary.World.Features;

/// <summary>
/// The calendar as the client is told of it: what is to come, what is new until the player has begun it, what runs and what is over.
/// Only what a feature takes up in <see cref="Feature.TakeUp"/> is told at all.
/// </summary>
internal static class SeasonalEvents
{
    /// <summary>The one that is on, if the player has heard of it.</summary>
    public static Occasion? Running(Turn turn, Recurring kind) =>
        turn.Calendar.Running(kind) is { } running && turn.City.Occasions.ContainsKey(running.Id) ? running : null;

    public static List<SeasonalEventVO> Of(Turn turn)
    {
        var noted = turn.City.Occasions.Keys.Select(turn.Calendar.Find).ToList();
        var coming = Enum.GetValues<Recurring>().Select(turn.Calendar.Next);
        return [.. noted.Concat(coming).Select(occasion => RecordOf(turn, occasion)).OfType<SeasonalEventVO>()];
    }

    public static ServerResponse Total(Turn turn) => new ResponseSeasonalEventsServiceGetEvents { ResponseData = [.. Of(turn)] };

    public static SeasonalEventVO? RecordOf(Turn turn, Occasion occasion)
    {
        var record = Feature.All.Select(feature => feature.TakeUp(turn, occasion)).FirstOrDefault(taken => taken is not null);
        if (record is null)
            return null;
        (record.eventId, record.type, record.subType) = (occasion.Id, occasion.Type, occasion.SubType);
        record.state = occasion.Start > turn.Now ? "coming"
            : occasion.End <= turn.Now ? occasion.Kind == Recurring.Season ? "last" : "end"
            : turn.City.Occasions.GetValueOrDefault(occasion.Id) ? "running"
            : "new";
        record.remainingTime = (int)Math.Max(0, (occasion.Start > turn.Now ? occasion.Start : occasion.End) - turn.Now);
        record.properties ??= [];
        return record;
    }
}
