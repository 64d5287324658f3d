namespace Tessary.World.Features;

internal static class SeasonalEventsService
{
    public static void RequestEventsUpdate(Turn turn, RequestSeasonalEventsServiceRequestEventsUpdate _) => Tell(turn);

    public static void ConfirmEventStarted(Turn turn, RequestSeasonalEventsServiceConfirmEventStarted request)
    {
        if (turn.City.Occasions.TryGetValue(request.seasonalEventId, out var hasBegun) && !hasBegun)
            (turn.City.Occasions[request.seasonalEventId], turn.City.HeardOfOccasionAt) = (true, turn.Now);
        Tell(turn);
    }

    public static AbstractSeasonalEventVO GetSeasonalEvent(Turn turn, RequestSeasonalEventsServiceGetSeasonalEvent request) =>
        SeasonalEvents.Of(turn).Find(each => each.eventId == request.seasonalEventId)
        ?? throw new RefusalException("Event over", "This event has ended.");

    private static void Tell(Turn turn) => turn.Responses.Add(SeasonalEvents.Total(turn));
}
