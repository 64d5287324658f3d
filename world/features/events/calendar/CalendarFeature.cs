namespace Tessary.World.Features;

internal sealed class CalendarFeature : Feature
{
    /// <summary>
    /// Begins new events for a player who is in the game. After each announcement of an event, the next event has to wait for a
    /// while.
    /// </summary>
    public override void CatchUp(Turn turn)
    {
        if (!turn.IsAsking)
            return;
        var noted = turn.City.Occasions;
        var wasAway = turn.City.HeardOfOccasionAt == 0;
        foreach (var ended in noted.Keys.Where(id => SeasonalEvents.IsOver(turn, turn.Calendar.Find(id))).ToList())
        {
            noted.Remove(ended);
            turn.City.OccasionsEnded.Add(ended);
            wasAway |= turn.Now - turn.Calendar.Find(ended).End > turn.Realm.PauseBetweenEvents;
        }

        // Delays the first announcement to a player who is new or was away, so that the client can download the event's pictures.
        if (wasAway && SeasonalEvents.Unheard(turn).Any())
        {
            turn.City.IntroductionsThatDay = SeasonalEvents.IntroductionsToday(turn);
            turn.City.HeardOfOccasionAt = turn.Now;
        }

        foreach (var occasion in SeasonalEvents.Unheard(turn).ToList())
        {
            if (turn.Now < SeasonalEvents.NextNewsAt(turn))
                return;
            var isIntroduced = SeasonalEvents.IntroductionsLeft(turn) > 0;
            if (isIntroduced)
            {
                turn.City.IntroductionsThatDay = SeasonalEvents.IntroductionsToday(turn) + 1;
                turn.City.HeardOfOccasionAt = turn.Now;
            }
            foreach (var past in noted.Keys.Where(id => turn.Calendar.Find(id).Kind == occasion.Kind).ToList())
                noted.Remove(past);
            noted.Add(occasion.Id, !isIntroduced);
        }
    }

    public override void StartUp(Turn turn, StartupVO data)
    {
        // Of the events that have ended, the client needs only tournaments, to tell members of fellowships that prizes follow.
        var ended = SeasonalEvents.TellEnds(turn).Where(each => each.type == "tournament" && turn.Player.Fellowship != 0);
        data.seasonal_events = [.. ended, .. SeasonalEvents.Of(turn)];
        data.season = SeasonOn(DateTimeOffset.FromUnixTimeSeconds(turn.Now));
    }

    public override IEnumerable<ServerResponse> Totals(Turn turn) => [SeasonalEvents.Total(turn)];

    private static string SeasonOn(DateTimeOffset day) => (day.Month * 100 + day.Day) switch
    {
        >= 1201 or < 320 => "winter",
        < 621 => "spring",
        < 922 => "summer",
        _ => "autumn",
    };
}
