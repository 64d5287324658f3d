namespace Tessary.World.Features;

internal static class TileEventService
{
    public static TileEventVO GetTileEvent(Turn turn, RequestTileEventServiceGetTileEvent _)
    {
        var (board, _) = TileEvents.Current(turn);
        return new TileEventVO { cells = board.Records(turn.City, board.First, board.Last) };
    }

    public static SuccessVO UseTool(Turn turn, RequestTileEventServiceUseTool request)
    {
        TileEvents.UseTool(turn, request.toolId, request.x, request.y);
        return new SuccessVO();
    }

    public static TileEventCellRewardVO CollectReward(Turn turn, RequestTileEventServiceCollectReward request) =>
        new() { x = request.x, y = request.y, rewards = TileEvents.Collect(turn, request.x, request.y) };
}
