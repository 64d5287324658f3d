namespace Tessary.World.Features;

internal static class EpisodicRewardsService
{
    public static List<RewardVO> GetRewards(Turn turn, RequestEpisodicRewardsServiceGetRewards _) => Describe(turn);

    public static List<RewardVO> Describe(Turn turn)
    {
        if (EventPlayRules.ExclusiveOf(turn) is not { } reward)
            return [];
        var record = reward.Record(turn.City);
        record.id = EventChest.Exclusive;
        return [record];
    }
}
