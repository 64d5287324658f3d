namespace Tessary.World.Features;

internal static class DailyGiftService
{
    public static DailyGiftVO GetDailyGift(Turn turn, RequestDailyGiftServiceGetDailyGift _) => DailyGift.Describe(turn.City);

    public static List<RewardVO> CollectDailyGift(Turn turn, RequestDailyGiftServiceCollectDailyGift _) =>
        DailyGift.Collect(turn);
}
