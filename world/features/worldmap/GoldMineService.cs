namespace Tessary.World.Features;

internal static class GoldMineService
{
    public static GoldMineProvinceVO Mine(Turn turn, RequestGoldMineServiceMine request)
    {
        Mines.Empty(turn, request.r, request.q);
        return WorldMapRecords.MineAt(turn.City, request.r, request.q);
    }
}
