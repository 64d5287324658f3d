namespace Tessary.World.Features;

internal static class QuestChestsService
{
    public static void PayIn(Turn turn, RequestChestsServicePayIn request) =>
        QuestChests.Pay(turn.City, request.chestId, request.amountToPayIn);

    public static void PayInWithPremium(Turn turn, RequestChestsServicePayInWithPremium request) =>
        QuestChests.Pay(turn.City, request.chestId, request.amountToPayIn, request.premiumCosts);
}
