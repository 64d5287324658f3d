namespace Tessary.World.Features;

internal static class SpireRankingService
{
    public static SpireRankingVO GetRanking(Turn turn, RequestSpireRankingServiceGetRanking _) => SpireRecords.RankingOf(turn);
}
