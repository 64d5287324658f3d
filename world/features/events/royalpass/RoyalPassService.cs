namespace Tessary.World.Features;

internal static class RoyalPassService
{
    public static List<RewardVO> ClaimAllRewards(Turn turn, RequestRoyalPassServiceClaimAllRewards _) => RoyalPass.ClaimAll(turn);

    public static List<RewardVO> ClaimNextGrandPrize(Turn turn, RequestRoyalPassServiceClaimNextGrandPrize _) =>
        RoyalPass.ClaimGrandPrize(turn);

    public static List<RewardVO> ClaimNextRoyalPrize(Turn turn, RequestRoyalPassServiceClaimNextRoyalPrize _) =>
        RoyalPass.ClaimRoyalPrize(turn);
}
