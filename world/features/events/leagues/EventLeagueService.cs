namespace Tessary.World.Features;

internal static class EventLeagueService
{
    public static void GetEventLeagueProgress(Turn turn, RequestEventLeagueServiceGetEventLeagueProgress _)
    {
        if (EventPlayRules.RunningTheme(turn) is var (running, _))
            turn.Responses.Add(EventLeagues.Progress(turn, running));
    }
}
