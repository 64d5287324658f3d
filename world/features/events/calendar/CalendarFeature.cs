namespace Tessary.World.Features;

internal sealed class CalendarFeature : Feature
{
    /// <summary>
    /// Notes what has begun, each in place of the last of its kind and some time after the player has seen the last news.
    /// </summary>
    public override void CatchUp(Turn turn)
    {
        var noted = turn.City.Occasions;
        foreach (var ended in noted.Keys.Where(id => SeasonalEvents.IsOver(turn, turn.Calendar.Find(id))).ToList())
        {
            noted.Remove(ended);
            turn.City.OccasionsEnded.Add(ended);
        }

        // Whoever never heard of any has none of their pictures yet.
        if (turn.City.HeardOfOccasionAt == 0 && SeasonalEvents.Unheard(turn).Any())
            turn.City.HeardOfOccasionAt = turn.Now;
        foreach (var occasion in SeasonalEvents.Unheard(turn).ToList())
        {
            if (turn.Now < SeasonalEvents.NextNewsAt(turn))
                return;
            var isIntroduced = SeasonalEvents.IntroductionsLeft(turn) > 0;
            if (isIntroduced)
                (turn.City.IntroductionsThatDay, turn.City.HeardOfOccasionAt) = (
                    SeasonalEvents.IntroductionsToday(turn) + 1, turn.Now);
            foreach (var past in noted.Keys.Where(id => turn.Calendar.Find(id).Kind == occasion.Kind).ToList())
                noted.Remove(past);
            noted.Add(occasion.Id, !isIntroduced);
        }
    }

    public override void StartUp(Turn turn, StartupVO data)
    {
        // The client makes a farewell of a tournament's end. Of all else that ended it has yet to hear at all.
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
