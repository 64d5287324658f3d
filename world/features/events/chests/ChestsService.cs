namespace Tessary.World.Features;

internal static class ChestsService
{
    public static List<ChestRotationVO> GetEventChestRotation(Turn turn, RequestChestsServiceGetEventChestRotation request) =>
        SeasonPass.Rotation(turn, request.seasonalEventId)
        ?? EventPlayRules.Rotation(turn, EventPlayRules.Current(turn, request.seasonalEventId));

    public static List<RewardVO> OpenChest(Turn turn, RequestChestsServiceOpenChest request) =>
        SeasonPass.Open(turn, request.chestId) ?? EventPlayRules.Buy(turn, request.chestId);

    /// <summary>Sends all changes before the answer, because the client needs them to show what the player has won.</summary>
    public static ChestRewardGroupVO OpenChestAndCollect(Turn turn, RequestChestsServiceOpenChestAndCollect request)
    {
        var group = EventPlayRules.Open(turn, request.chestId, request.seasonalEventId);
        turn.Responses.Add(new ResponseCityResourcesServiceGetResources { ResponseData = ResourceRecords.Stock(turn.City) });
        turn.Responses.Add(SeasonalEvents.Total(turn));
        turn.Responses.AddRange(CurrencyEventsFeature.Chests(turn));
        turn.SendsResponsesFirst = true;
        return group;
    }
}
