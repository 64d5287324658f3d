namespace Tessary.World.Features;

internal static class QuestMilestoneService
{
    public static List<RewardVO> CollectReward(Turn turn, RequestQuestMilestoneServiceCollectReward _) =>
        EventLine.CollectMilestone(turn);
}
