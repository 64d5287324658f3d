namespace Tessary.World.Features;

internal static class SeasonPassService
{
    public static List<RewardVO> ClaimReward(Turn turn, RequestSeasonPassServiceClaimReward request) =>
        SeasonPass.Claim(turn, request.level, request.rewardIndex);

    public static void RerollQuest(Turn turn, RequestSeasonPassServiceRerollQuest request)
    {
        SeasonPass.Playing(turn);
        SeasonQuests.Exchange(turn, request.questId);
    }
}
