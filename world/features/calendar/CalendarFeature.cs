namespace Tessary.World.Features;

internal sealed class CalendarFeature : Feature
{
    private static readonly Recurring[] ByInterest =
    [
        Recurring.CurrencyEvent, Recurring.Season, Recurring.Tournament, Recurring.Spire, Recurring.Challenge, Recurring.FellowshipAdventure,
    ];

    /// <summary>Notes what has begun, each in place of the last of its kind and after a pause.</summary>
    public override void CatchUp(Turn turn)
    {
        var (city, pause) = (turn.City, turn.Realm.PauseBetweenEvents);
        var noted = city.Occasions;
        foreach (var occasion in ByInterest.Select(turn.Calendar.Running).OfType<Occasion>().Where(today => !noted.ContainsKey(today.Id)))
        {
            if (turn.Now < city.HeardOfOccasionAt + pause)
                return;
            if (SeasonalEvents.RecordOf(turn, occasion) is null)
                continue;
            city.HeardOfOccasionAt = turn.Now;
            foreach (var past in noted.Keys.Where(id => turn.Calendar.Find(id).Kind == occasion.Kind).ToList())
                noted.Remove(past);
            noted.Add(occasion.Id, false);
        }
    }

    public override void StartUp(Turn turn, StartupVO data)
    {
        data.seasonal_events = SeasonalEvents.Of(turn);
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
