namespace Tessary.World.Features;

/// <summary>
/// Handles the client's requests in merge events. <see cref="MergeEventsFeature.Gains"/> tells the client what has changed on the
/// merge board.
/// </summary>
internal static class MergeEventService
{
    public static void GetOverview(Turn turn, RequestMergeEventServiceGetOverview _) =>
        turn.Responses.Add(new ResponseMergeEventServiceInitializeBoard
        {
            ResponseData = MergeBoardRules.Describe(
                turn, turn.City.MergeBoard.Pieces.Select(piece => MergeBoardRules.Cell(piece.Key, piece.Value))),
        });

    public static List<MergeEventOrderVO> GetOrders(Turn turn, RequestMergeEventServiceGetOrders _) =>
        MergeBoardRules.Describe(turn, []).orders;

    public static void Move(Turn turn, RequestMergeEventServiceMove request) =>
        MergeBoardRules.Move(turn, request.fromPosition, request.toPosition);

    public static void Generate(Turn turn, RequestMergeEventServiceGenerate request) =>
        MergeBoardRules.Generate(turn, request.chestIds);

    public static void Discard(Turn turn, RequestMergeEventServiceDiscard request) =>
        MergeBoardRules.Discard(turn, request.position);

    public static List<RewardVO> CompleteOrder(Turn turn, RequestMergeEventServiceCompleteOrder request) =>
        MergeBoardRules.Complete(turn, request.chestId);

    public static void DiscardOrder(Turn turn, RequestMergeEventServiceDiscardOrder request) =>
        MergeBoardRules.Decline(turn, request.chestId);

    public static void InstantSkipOrderCooldown(Turn turn, RequestMergeEventServiceInstantSkipOrderCooldown request) =>
        MergeBoardRules.SkipCooldown(turn, request.slotId);
}
