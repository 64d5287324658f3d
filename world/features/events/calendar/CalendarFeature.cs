namespace Tessary.World.Features;

internal sealed class CalendarFeature : Feature
{
    /// <summary>
    /// Begins new events for the player. After each announcement of an event, the next event has to wait for a while.
    /// </summary>
    public override void CatchUp(Turn turn)
    {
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
        // Of the events that have ended, the client needs only tournaments, to show their results.
        data.seasonal_events = [
            .. SeasonalEvents.TellEnds(turn).Where(ended => ended.type == "tournament"), .. SeasonalEvents.Of(turn)];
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
