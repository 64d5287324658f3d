namespace Tessary.World.Features;

internal static class WorldMapScoutService
{
    public static StartScoutVO StartScouting(Turn turn, RequestWorldMapScoutServiceStartScouting request)
    {
        Scouting.Start(turn.City, request.r, request.q);
        return new StartScoutVO
        {
            scout = WorldMapRecords.Of(turn.City, turn.City.Scout),
            locations_to_scout = WorldMapRecords.Frontier(turn.City),
        };
    }

    public static List<WorldMapAreaVO> FinishScouting(Turn turn, RequestWorldMapScoutServiceFinishScouting request)
    {
        Scouting.Finish(turn.City, request.r, request.q, withDiamonds: false);
        return WorldMapRecords.AreasAround(turn, request.r, request.q);
    }

    public static List<WorldMapAreaVO> InstantFinish(Turn turn, RequestWorldMapScoutServiceInstantFinish request)
    {
        Scouting.Finish(turn.City, request.r, request.q, withDiamonds: true);
        return WorldMapRecords.AreasAround(turn, request.r, request.q);
    }
}
