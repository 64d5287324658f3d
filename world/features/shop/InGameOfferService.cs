namespace Tessary.World.Features;

internal static class InGameOfferService
{
    public static List<InGameOfferVO> GetOffers(Turn turn, RequestInGameOfferServiceGetOffers _) => Bargain.Describe(turn.City);

    public static RewardVO BuyOffer(Turn turn, RequestInGameOfferServiceBuyOffer request) =>
        Bargain.Buy(turn, request.inGameOfferId);
}
