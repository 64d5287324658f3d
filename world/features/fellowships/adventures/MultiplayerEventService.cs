namespace Tessary.World.Features;

internal static class MultiplayerEventService
{
    public static void GetOverview(Turn turn, RequestMultiplayerEventServiceGetOverview _)
    {
        if (Adventures.Running(turn) is { } running)
            turn.Responses.AddRange(
                [AdventureRecords.Overview(turn, running), AdventureRecords.Places(turn), AdventureRecords.Helpers(turn)]);
    }

    public static void OpenWaypoint(Turn turn, RequestMultiplayerEventServiceOpenWaypoint request)
    {
        turn.City.AdventurePlace = Adventures.Find(turn, request.waypointId).Id;
        turn.Responses.Add(AdventureRecords.Gifts(turn));
    }

    public static void CollectStageReward(Turn turn, RequestMultiplayerEventServiceCollectStageReward _) =>
        Adventures.Collect(turn);

    public static void SelectPath(Turn turn, RequestMultiplayerEventServiceSelectPath request) =>
        Adventures.Recommend(turn, request.path ?? "");
}
