namespace Tessary.World.Features;

internal static class SeasonalEventsService
{
    public static void RequestEventsUpdate(Turn turn, RequestSeasonalEventsServiceRequestEventsUpdate _) => turn.Responses.Add(
        new ResponseSeasonalEventsServiceGetEvents
        {
            ResponseData = [.. SeasonalEvents.TellEnds(turn), .. SeasonalEvents.Of(turn)],
        });

    public static void ConfirmEventStarted(Turn turn, RequestSeasonalEventsServiceConfirmEventStarted request)
    {
        if (turn.City.Occasions.TryGetValue(request.seasonalEventId, out var hasBegun) && !hasBegun)
        {
            turn.City.Occasions[request.seasonalEventId] = true;
            turn.City.IntroductionsThatDay = SeasonalEvents.IntroductionsToday(turn);
            turn.City.HeardOfOccasionAt = turn.Now;
        }

        turn.Responses.Add(SeasonalEvents.Total(turn));
    }

    public static AbstractSeasonalEventVO GetSeasonalEvent(Turn turn, RequestSeasonalEventsServiceGetSeasonalEvent request) =>
        SeasonalEvents.Find(turn, request.seasonalEventId)
        ?? throw new RefusalException("Event over", "This event has ended.", RefusalException.JustEnded);
}
